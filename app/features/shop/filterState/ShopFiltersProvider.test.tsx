/*
 * Checks which product lists share a filter slot, by calling the hook for three lists under one
 * provider.
 */
import { act, renderHook } from '@testing-library/react-native';

import { ShopFiltersProvider, useCategoryFilters } from './ShopFiltersProvider';

test('a list with one root category has its own filters, all others share the filters of their mode', () => {
  // The first list uses the slot '610'. The array and the missing key both use the default mode's
  // slot 'unknown'.
  const useThreeLists = () => [useCategoryFilters('610'), useCategoryFilters(['610']), useCategoryFilters()];
  const { result } = renderHook(useThreeLists, { wrapper: ShopFiltersProvider });
  const filters = { size: { code: 'size', value: { 48: true } } };
  const categories = [{ id: 6111, name: 'Mats' } as never];
  act(() => {
    result.current[0]!.saveFilters(filters);
    result.current[1]!.saveCategories(categories);
  });
  // `toMatchObject` ignores the save functions in each result.
  expect(result.current).toMatchObject([
    { filters, selectedCategories: [] },
    { filters: {}, selectedCategories: categories },
    { filters: {}, selectedCategories: categories },
  ]);
});
