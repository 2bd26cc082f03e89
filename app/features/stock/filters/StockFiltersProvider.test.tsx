import { act, renderHook } from '@testing-library/react-native';

import { userLeftListeners } from '@/services/auth/sessionListeners';

import { StockFiltersProvider } from './StockFiltersProvider';
import { useStockFilters } from './useStockFilters';

test('what a user has applied goes with them', async () => {
  const { result } = renderHook(useStockFilters, { wrapper: StockFiltersProvider });
  act(() => result.current.addOrUpdateFilter('14', {}));
  expect(result.current.filters).toEqual({ 14: {} });
  await act(async () => userLeftListeners.notify());
  expect(result.current.filters).toBeNull();
});
