import { createContext, useContext } from 'react';

import type { StockFilterValues } from './stockFilter';

interface StockFilters {
  /** Model id → filters. Null if no filters are applied. */
  filters: Record<string, StockFilterValues> | null;
  addOrUpdateFilter: (modelId: string, values: StockFilterValues) => void;
  /** Clears the filters of all models. */
  clearFilters: () => void;
}

export const StockFiltersContext = createContext<StockFilters>({
  filters: null,
  addOrUpdateFilter: () => undefined,
  clearFilters: () => undefined,
});

export const useStockFilters = () => useContext(StockFiltersContext);
