/*
 * Tests the real provider through `useAuth`, with sign-out, analytics, crash reports and the token
 * reader mocked. Each test renders a new provider, so the lock and user state start empty, while
 * the query client is shared.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { AuthProvider } from './AuthProvider';
import { userLeftListeners } from './sessionListeners';
import { useAuth } from './useAuth';

/**
 * The `mock` prefix is required: Jest moves `jest.mock` calls to the top and rejects factories
 * that use other outer variables.
 */
let mockReportedUser: object | null = null;
jest.mock('@/platform/crashReports', () => ({
  setCrashReportUser: (user: object | null) => (mockReportedUser = user),
}));
jest.mock('@/services/analytics/analyticsUser');
jest.mock('./signOut/signOut', () => ({}));
jest.mock('./userData', () => ({
  // Ignores the token, so 'token' and 'renewed token' give equal traits in two different objects.
  readUserData: () => ({ sub: '1', ext: { email: 'vera@example.com', phone: '+79000000001' } }),
}));

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    <AuthProvider>{children}</AuthProvider>
  </QueryClientProvider>
);

it('names the owner in crash reports only while the app is unlocked', () => {
  const { result } = renderHook(useAuth, { wrapper });
  act(() => void result.current.loadUserData('token'));
  expect(mockReportedUser).toBeNull();

  act(() => result.current.setIsPinAuth(true));
  expect(mockReportedUser).toEqual({ id: '1', email: 'vera@example.com', userName: '+79000000001' });

  act(() => result.current.setIsPinAuth(false));
  expect(mockReportedUser).toBeNull();
});

it('locks the app when another user signs in', async () => {
  const { result } = renderHook(useAuth, { wrapper });
  act(() => result.current.setIsPinAuth(true));
  // Listeners are called from a promise, so `act` has to be awaited before the lock is visible.
  await act(async () => userLeftListeners.notify());
  expect(result.current.isPinAuth).toBe(false);
});

it('does not re-render for a renewed token with the same user traits', () => {
  let renders = 0;
  // Counts each run of the hook's callback, which is one per render.
  const { result } = renderHook(() => ((renders += 1), useAuth()), { wrapper });
  act(() => void result.current.loadUserData('token'));
  const rendersBefore = renders;
  act(() => void result.current.loadUserData('renewed token'));
  expect(renders).toBe(rendersBefore);
});
