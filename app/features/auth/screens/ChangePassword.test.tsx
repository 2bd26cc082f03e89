/*
 * Checks that a successful password change ends on the previous screen, whether or not the user
 * has left the form in the meantime. The real screen runs in a real navigator, and only the
 * request is mocked, so that the test decides when the response arrives.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/navigation/navigationRef';

import { ChangePassword } from './ChangePassword';

/**
 * The `mock` prefix lets the hoisted `jest.mock` factory refer to this variable. The arrow
 * function there delays the access until the call, when the variable is initialised.
 */
const mockChange = jest.fn();
jest.mock('@/services/auth/identity/IDPClientApi', () => ({
  IDPClientApi: { changePassword: (body: object) => mockChange(body) },
}));

const Stack = createNativeStackNavigator();
const Nothing = () => null;

test.each([
  { action: 'waiting for the response', isClosedEarly: false },
  { action: 'closing the screen early', isClosedEarly: true },
])('$action leads to the previous screen', async ({ isClosedEarly }) => {
  let respond = () => {};
  // Keeps the request pending until the test calls `respond`.
  mockChange.mockImplementation(() => new Promise<void>((resolve) => (respond = resolve)));
  // `Tabs` lies below the expected screen, so that going back once too often is noticed: it would
  // end on `Tabs` instead of `UserEdit`.
  const routes = [{ name: 'Tabs' }, { name: 'UserEdit' }, { name: 'ChangePassword' }];
  render(
    <QueryClientProvider client={new QueryClient()}>
      <NavigationContainer ref={navigationRef} initialState={{ index: 2, routes }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Tabs" component={Nothing} />
          <Stack.Screen name="UserEdit" component={Nothing} />
          <Stack.Screen name="ChangePassword" component={ChangePassword} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  const apply = screen.getByRole('button', { name: 'Apply' });
  await act(async () => fireEvent.changeText(screen.getByTestId('PASSWORD_INPUT'), 'Garage-2026'));
  // One filled field is not enough; the button waits for the repetition.
  expect(apply).toBeDisabled();
  await act(async () => fireEvent.changeText(screen.getByTestId('PASSWORD_AGAIN_INPUT'), 'Garage-2026'));
  fireEvent.press(apply);
  await waitFor(() => expect(mockChange).toHaveBeenCalledWith({ password: 'Garage-2026' }));

  // Leaves while the request is still pending, so the response arrives after the screen was
  // closed.
  if (isClosedEarly) act(() => navigationRef.goBack());
  await act(async () => respond());
  expect(navigationRef.getCurrentRoute()?.name).toBe('UserEdit');
});
