import { render, waitFor } from '@testing-library/react-native';
import { use } from 'react';

import { holdAutoNavigation, isAutoNavigationAllowed } from '@/navigation/gates';
import { navigateTo } from '@/navigation/navigationRef';
import { AuthContext } from '@/services/auth/authContext';
import { ToastAllowanceContext } from '@/ui/kit/toasts/useToastAllowance';

import { Logout } from './Logout';

const mockEndSession = jest.fn();
jest.mock('@/services/auth/identity/IDPClientApi', () => ({
  IDPClientApi: { logout: () => mockEndSession() },
}));
jest.mock('@/navigation/navigationRef', () => ({ navigateTo: jest.fn() }));
jest.mock('@/navigation/useAppNavigation', () => ({
  useRouteParams: () => ({ returnScreen: 'DealersMap', returnParams: { id: 1 } }),
}));
jest.mock('../useStayInPlace', () => ({ useStayInPlace: () => () => undefined }));

test('signs out although the identity service fails, and gives back what the lock had taken', async () => {
  mockEndSession.mockRejectedValue(new Error('down'));
  const handleLogout = jest.fn(async () => undefined);
  const setAreToastsAllowed = jest.fn();
  holdAutoNavigation();

  function Screen() {
    return (
      <AuthContext value={{ ...use(AuthContext), handleLogout }}>
        <ToastAllowanceContext value={{ areToastsAllowed: false, setAreToastsAllowed }}>
          <Logout />
        </ToastAllowanceContext>
      </AuthContext>
    );
  }
  render(<Screen />);
  await waitFor(() => expect(navigateTo).toHaveBeenCalledTimes(2));

  expect(handleLogout).toHaveBeenCalledTimes(1);
  expect(isAutoNavigationAllowed()).toBe(true);
  expect(setAreToastsAllowed).toHaveBeenCalledWith(true);
  expect((navigateTo as jest.Mock).mock.calls).toEqual([
    ['Tabs', { screen: 'News' }],
    ['DealersMap', { params: { id: 1 } }],
  ]);
});
