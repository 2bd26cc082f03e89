import { render, waitFor } from '@testing-library/react-native';
import { use } from 'react';

import { navigateTo } from '@/navigation/navigationRef';
import { AuthContext } from '@/services/auth/authContext';

import { Logout } from './Logout';

const mockEndSession = jest.fn();
jest.mock('@/services/auth/identity/IDPClientApi', () => ({
  IDPClientApi: { logout: () => mockEndSession() },
}));
jest.mock('@/navigation/navigationRef', () => ({ navigateTo: jest.fn() }));
jest.mock('@/navigation/useAppNavigation', () => ({
  useRouteParams: () => ({ returnScreen: 'DealersMap', returnParams: { id: 1 } }),
}));
jest.mock('../usePreventClosing', () => ({ usePreventClosing: () => () => undefined }));

test('signs out although the identity service fails', async () => {
  mockEndSession.mockRejectedValue(new Error('down'));
  const handleLogout = jest.fn(async () => undefined);

  function Screen() {
    return (
      <AuthContext value={{ ...use(AuthContext), handleLogout }}>
        <Logout />
      </AuthContext>
    );
  }
  render(<Screen />);
  await waitFor(() => expect(navigateTo).toHaveBeenCalledTimes(2));

  expect(handleLogout).toHaveBeenCalledTimes(1);
  expect((navigateTo as jest.Mock).mock.calls).toEqual([
    ['Tabs', { screen: 'News' }],
    ['DealersMap', { params: { id: 1 } }],
  ]);
});
