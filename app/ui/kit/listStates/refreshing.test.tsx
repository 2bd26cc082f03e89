/*
 * Tests how refreshing starts and, above all, how it ends: after success, an error or a loss of
 * connection. The query tests run `useRefreshControl` against a real `QueryClient` and count the
 * calls of fake loaders. The others drive the spinner, the focus effect and the delayed calls by
 * hand, through a captured `reject`, a captured effect and fake timers.
 */
import { onlineManager, QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

import { CustomRefreshControl } from './CustomRefreshControl';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';
import { useRefreshControl } from './useRefreshControl';
import { useThrottle } from './useThrottle';

/**
 * The latest focus effect; calling it stands for a return to the screen. Jest hoists `jest.mock`
 * above the imports and lets its factory use outer variables only if their names start with
 * `mock`.
 */
let mockFocus: (() => void) | undefined;
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => {
    const { useEffect } = jest.requireActual('react');
    mockFocus = effect;
    // Runs again only when the callback changes, as the real hook does on a focused screen.
    useEffect(effect, [effect]);
  },
}));

// The online state is global to React Query, so a test that goes offline would pause the queries
// of the next one.
afterEach(() => onlineManager.setOnline(true));

// The counts are the calls of `loadCars` and `loadNews`, including one each on mount. The key
// `['cars']` also matches `['cars', 1]` by prefix and leaves the news at 1; no keys or an empty
// list refresh both.
test.each([
  [[['cars']], [2, 1]],
  [undefined, [2, 2]],
  [[], [2, 2]],
])('refreshes the queries under %j, and ends when one of them fails', async (keys, counts) => {
  // Without retries, the failed refresh adds exactly one call. An infinite `gcTime` starts no
  // clean-up timer that could outlive the test.
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  const loadCars = jest.fn().mockResolvedValueOnce('cars').mockRejectedValue(new Error('offline'));
  const loadNews = jest.fn().mockResolvedValue('news');
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(
    () => {
      useQuery({ queryKey: ['cars', 1], queryFn: loadCars });
      useQuery({ queryKey: ['news'], queryFn: loadNews });
      return useRefreshControl();
    },
    { wrapper },
  );
  await waitFor(() => expect(queryClient.getQueryData(['news'])).toBe('news'));

  let refresh: Promise<void> | undefined;
  // Only starts the refresh, so that `isRefetching` can be checked before the promise settles.
  act(() => {
    refresh = result.current.handleRefresh(keys)();
  });
  expect(result.current.isRefetching).toBe(true);
  await act(() => refresh);
  expect(result.current.isRefetching).toBe(false);
  expect([loadCars.mock.calls.length, loadNews.mock.calls.length]).toEqual(counts);
});

test('a refresh ends when the device goes offline, although React Query pauses its retry', async () => {
  // With `initialData` that never gets stale, nothing loads on mount, and the refresh makes the
  // first call.
  const queryClient = new QueryClient({
    defaultOptions: { queries: { retry: 1, retryDelay: 0, gcTime: Infinity, staleTime: Infinity } },
  });
  const loadCars = async () => {
    await Promise.resolve();
    // The connection is lost after the load has begun, so what React Query pauses is the one
    // allowed retry.
    onlineManager.setOnline(false);
    throw new Error('offline');
  };
  const { result } = renderHook(
    () => {
      useQuery({ queryKey: ['cars'], queryFn: loadCars, initialData: 'cars' });
      return useRefreshControl();
    },
    { wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider> },
  );
  await act(result.current.handleRefresh());
  expect(result.current.isRefetching).toBe(false);
  // The query itself is still waiting for the network, which shows that the refresh ended without
  // it.
  await waitFor(() => expect(queryClient.getQueryState(['cars'])?.fetchStatus).toBe('paused'));
});

test('the spinner stops after an error, unless `refreshing` is true', async () => {
  const getSpinner = () => screen.UNSAFE_getByType(RefreshControl).props as RefreshControlProps;
  let fail: (reason: Error) => void = () => undefined;
  // Keeps `reject`, so that the test decides when the refresh fails and can see the spinner before
  // that.
  const onRefresh = () => new Promise((_resolve, reject) => (fail = reject));
  const { rerender } = render(<CustomRefreshControl onRefresh={onRefresh} />);

  act(() => {
    getSpinner().onRefresh?.();
  });
  expect(getSpinner().refreshing).toBe(true);
  await act(async () => fail(new Error('offline')));
  expect(getSpinner().refreshing).toBe(false);
  rerender(<CustomRefreshControl refreshing onRefresh={onRefresh} />);
  expect(getSpinner().refreshing).toBe(true);
});

test('data is refetched whenever the user returns to the screen', () => {
  const refetch = jest.fn();
  const { rerender } = renderHook(({ skip }: { skip: boolean }) => useRefetchOnScreenFocus(refetch, skip), {
    initialProps: { skip: true },
  });
  expect(refetch).not.toHaveBeenCalled();
  // With `skip`, a return to the screen does nothing either.
  mockFocus?.();
  expect(refetch).not.toHaveBeenCalled();
  // Turning `skip` off changes the effect, which runs at once: the first call. The next focus
  // makes the second.
  rerender({ skip: false });
  expect(refetch).toHaveBeenCalledTimes(1);
  mockFocus?.();
  expect(refetch).toHaveBeenCalledTimes(2);
});

test('a delayed call is cancelled when the dependencies change and on unmount', () => {
  jest.useFakeTimers();
  const calls: string[] = [];
  const { result, rerender, unmount } = renderHook(
    ({ id }: { id: number }) => useThrottle((value: string) => calls.push(value), { wait: 100, deps: [id] }),
    { initialProps: { id: 1 } },
  );
  // The first call runs at once. The next two fall within the wait of 100 ms, where "c" replaces
  // "b" and runs at its end.
  result.current('a');
  result.current('b');
  result.current('c');
  jest.advanceTimersByTime(100);
  expect(calls).toEqual(['a', 'c']);

  result.current('d');
  result.current('never');
  // New `deps` drop the waiting call, and "e" then runs at once.
  rerender({ id: 2 });
  jest.advanceTimersByTime(200);
  result.current('e');
  result.current('never');
  unmount();
  jest.advanceTimersByTime(200);
  expect(calls).toEqual(['a', 'c', 'd', 'e']);
  jest.useRealTimers();
});
