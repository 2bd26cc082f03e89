import { act, renderHook } from '@testing-library/react-native';
import { useContext } from 'react';

import type { NetworkState } from '@/platform/network/types';
import { userLeftListeners } from '@/services/auth/sessionListeners';
import { ToastsContext } from '@/ui/kit/toasts/shownToasts';
import { ToastProvider } from '@/ui/kit/toasts/ToastProvider';

import { useNetReachable } from './useNetReachable';

let mockReport: (state: NetworkState) => void;
jest.mock('@/platform/network', () => ({
  subscribeToNetwork: (listener: typeof mockReport) => void (mockReport = listener),
}));

const report = (isInternetReachable: boolean) =>
  act(() => mockReport({ isConnected: true, isInternetReachable }));

test('the toast is shown while the internet is unreachable, also during a sign-out', async () => {
  const { result } = renderHook(
    () => {
      useNetReachable();
      return useContext(ToastsContext);
    },
    { wrapper: ToastProvider },
  );
  report(false);
  await act(async () => userLeftListeners.notify());
  expect(result.current).toHaveLength(1);

  report(true);
  expect(result.current).toHaveLength(0);
});
