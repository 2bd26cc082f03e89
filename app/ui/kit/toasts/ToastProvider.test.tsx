/*
 * Lets a request fail while the user is being signed out, and checks that the toast of its error
 * does not remain in the list.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useContext } from 'react';

import { clearUserData } from '@/services/auth/signOut/clearUserData';
import { changeSession } from '@/services/auth/tokens/session';
import { createHttpInstance } from '@/services/backend/createHttpInstance';
import { bindToUser } from '@/services/backend/steps/bindToUser';
import { storage } from '@/services/storage/storage';
import { wait } from '@/services/utils/wait';

import { ToastsContext } from './shownToasts';
import { ToastProvider } from './ToastProvider';
import { useErrorToast } from './useErrorToast';

test('the next user sees no error of a request that was cancelled by the sign-out', async () => {
  storage.setTokens('access', 'refresh');
  const { result } = renderHook(() => ({ showError: useErrorToast(), toasts: useContext(ToastsContext) }), {
    wrapper: ToastProvider,
  });
  const client = createHttpInstance([bindToUser]);
  const report = jest.fn(() => result.current.showError('No connection'));
  const request = client.get('http://localhost:1').catch(report);
  await act(async () => {
    // Gives the request a moment to get under way before the session changes.
    await Promise.resolve();
    changeSession();
    clearUserData();
    await request;
    // The provider removes the toasts only after a `wait(0)` of its own, so the check must come
    // later than that.
    await wait(5);
  });
  // Proves that the error was reported at all; otherwise an empty list would mean nothing.
  expect(report).toHaveBeenCalledTimes(1);
  expect(result.current.toasts).toEqual([]);
});
