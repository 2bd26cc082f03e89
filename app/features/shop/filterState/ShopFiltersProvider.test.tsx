import { act, renderHook } from '@testing-library/react-native';

import { userLeftListeners } from '@/services/auth/sessionListeners';

import { ShopFiltersProvider, useCategoryFilters } from './ShopFiltersProvider';

test('what a user has applied goes with them', async () => {
  const { result } = renderHook(() => useCategoryFilters('610'), { wrapper: ShopFiltersProvider });
  const none = result.current;
  const filters = { size: { code: 'size', value: { 48: true } } };
  act(() => {
    none.saveFilters(filters);
    none.saveCategories([{ id: 6111, name: 'Mats' } as never]);
  });
  expect(result.current.filters).toEqual(filters);
  await act(async () => userLeftListeners.notify());
  expect(result.current).toMatchObject({ filters: none.filters, selectedCategories: [] });
});
