import { createContext, useContext } from 'react';

import type { StockFilterValues } from './stockFilter';

interface StockFilters {
  /** By the id of a model; null while none is applied. */
  filters: Record<string, StockFilterValues> | null;
  addOrUpdateFilter: (modelId: string, values: StockFilterValues) => void;
  /** Those of every model. */
  clearFilters: () => void;
}

export const StockFiltersContext = createContext<StockFilters>({
  filters: null,
  addOrUpdateFilter: () => undefined,
  clearFilters: () => undefined,
});

export const useStockFilters = () => useContext(StockFiltersContext);
