import { act, render } from '@testing-library/react-native';
import { use } from 'react';

import { holdAutoNavigation, isAutoNavigationAllowed } from '@/navigation/gates';
import { navigateTo } from '@/navigation/navigationRef';
import { AuthContext } from '@/services/auth/authContext';
import { ToastAllowanceContext } from '@/ui/kit/toasts/useToastAllowance';

import { Logout } from './Logout';

const mockEndSession = jest.fn();
jest.mock('@/services/auth/IDPClientApi', () => ({ IDPClientApi: { logout: () => mockEndSession() } }));
jest.mock('@/navigation/navigationRef', () => ({ navigateTo: jest.fn() }));
jest.mock('@/navigation/useAppNavigation', () => ({
  useRouteParams: () => ({ returnScreen: 'DealersMap', returnParams: { id: 1 } }),
}));
jest.mock('../useStayInPlace', () => ({ useStayInPlace: () => () => undefined }));

test('signs out although the identity service fails, and gives back what the lock had taken', async () => {
  mockEndSession.mockRejectedValue(new Error('down'));
  const handleLogout = jest.fn(async () => undefined);
  const setIsToastsAllowed = jest.fn();
  holdAutoNavigation();

  function Screen() {
    return (
      <AuthContext value={{ ...use(AuthContext), handleLogout }}>
        <ToastAllowanceContext value={{ isToastsAllowed: false, setIsToastsAllowed }}>
          <Logout />
        </ToastAllowanceContext>
      </AuthContext>
    );
  }
  render(<Screen />);
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));

  expect(handleLogout).toHaveBeenCalledTimes(1);
  expect(isAutoNavigationAllowed()).toBe(true);
  expect(setIsToastsAllowed).toHaveBeenCalledWith(true);
  expect((navigateTo as jest.Mock).mock.calls).toEqual([
    ['Tabs', { screen: 'News' }],
    ['DealersMap', { params: { id: 1 } }],
  ]);
});
