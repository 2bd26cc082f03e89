/*
 * Checks through the real provider and hook that filters are kept per model id, that an empty
 * object still counts as an entry, and that clearing returns to null.
 */
import { act, renderHook } from '@testing-library/react-native';

import { StockFiltersProvider } from './StockFiltersProvider';
import { useStockFilters } from './useStockFilters';

test('stores filters for each model, and clears all of them', () => {
  const { result } = renderHook(useStockFilters, { wrapper: StockFiltersProvider });
  act(() => {
    result.current.addOrUpdateFilter('14', { tags: ['new'] });
    result.current.addOrUpdateFilter('12', {});
  });
  expect(result.current.filters).toEqual({ 14: { tags: ['new'] }, 12: {} });
  act(() => result.current.clearFilters());
  expect(result.current.filters).toBeNull();
});
