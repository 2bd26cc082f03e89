/*
 * Holds the filters of all models in React state and shares them, with the two functions that
 * change them, through a context.
 */
import { type PropsWithChildren, useMemo, useState } from 'react';

import type { StockFilterValues } from './stockFilter';
import { StockFiltersContext } from './useStockFilters';

/** Keeps the applied filters until the app is closed. */
export function StockFiltersProvider({ children }: PropsWithChildren) {
  const [filters, setFilters] = useState<Record<string, StockFilterValues> | null>(null);

  const value = useMemo(
    () => ({
      filters,
      // Replaces the model's earlier values completely. The updater form keeps both changes when
      // it is called twice in a row.
      addOrUpdateFilter: (modelId: string, values: StockFilterValues) =>
        setFilters((all) => ({ ...all, [modelId]: values })),
      clearFilters: () => setFilters(null),
    }),
    [filters],
  );
  return <StockFiltersContext value={value}>{children}</StockFiltersContext>;
}
