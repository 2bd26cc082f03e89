import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/navigation/navigationRef';
import { getBiometricKind, promptBiometrics } from '@/platform/biometrics';
import { AuthContext } from '@/services/auth/authContext';
import { useAuth } from '@/services/auth/useAuth';
import { storage } from '@/services/storage/storage';

import { Lock } from './Lock';
import { hashPin } from '../pin/pinHash';

jest.mock('@/platform/biometrics', () => ({ getBiometricKind: jest.fn(), promptBiometrics: jest.fn() }));

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const setIsPinAuth = jest.fn();

async function openLock({ sensor = 'none', passes = [] as boolean[] } = {}) {
  jest.mocked(getBiometricKind).mockResolvedValue(sensor as 'none');
  jest.mocked(promptBiometrics).mockReset().mockResolvedValue(false);
  passes.forEach((isPassed) => jest.mocked(promptBiometrics).mockResolvedValueOnce(isPassed));
  storage.setTokens('access', 'refresh');
  setIsPinAuth.mockClear();
  const { result } = renderHook(useAuth);
  const session = result.current;
  const routes = [{ name: 'Tabs' }, { name: 'Lock' }];
  const renderAs = (sub: string) => (
    <AuthContext value={{ ...session, setIsPinAuth, userData: { sub, exp: 0, ext: {} } }}>
      <NavigationContainer ref={navigationRef} initialState={{ index: 1, routes }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Tabs" component={Nothing} />
          <Stack.Screen name="Lock" component={Lock} />
          <Stack.Screen name="Welcome" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </AuthContext>
  );
  const { rerender } = render(renderAs('vera'));
  await act(async () => undefined);
  return { changeUser: () => act(async () => rerender(renderAs('gleb'))) };
}

/** Presses all keys in one `act`, without a render between them. */
const press = (digits: string) =>
  act(async () => {
    for (const digit of digits) {
      fireEvent.press(screen.getByRole('button', { name: digit }));
      await Promise.resolve();
    }
  });
const getRoute = () => navigationRef.getCurrentRoute()?.name;

afterEach(() => storage.pincode.clear());

test('cannot be removed from the stack until the user is signed out', async () => {
  await openLock();
  act(() => navigationRef.goBack());
  act(() => navigationRef.dispatch(StackActions.popToTop()));
  act(() => navigationRef.resetRoot({ routes: [{ name: 'Tabs' }] }));
  expect(getRoute()).toBe('Lock');

  storage.clearTokens();
  act(() => navigationRef.dispatch(StackActions.popToTop()));
  expect(getRoute()).toBe('Tabs');
});

test('ends an unlock from the start-up until the PIN is entered', async () => {
  storage.pincode.set(await hashPin('1234'));
  await openLock();
  expect(setIsPinAuth.mock.calls).toEqual([[false]]);
  await press('1234');
  await waitFor(() => expect(setIsPinAuth.mock.calls).toEqual([[false], [true]]));
});

test('another user who signs in below the lock screen chooses a new PIN', async () => {
  storage.pincode.set(await hashPin('1234'));
  const { changeUser } = await openLock();
  storage.pincode.clear();
  await changeUser();
  await press('56785678');
  await waitFor(() => expect(getRoute()).toBe('Welcome'));
});

test('a PIN is created by two equal entries, even if biometrics fail', async () => {
  await openLock({ sensor: 'fingerprint' });
  await press('12341');
  // The fifth key is the first digit of the repetition.
  expect(getRoute()).toBe('Lock');
  await press('234');
  await waitFor(() => expect(getRoute()).toBe('Welcome'));
  expect(promptBiometrics).toHaveBeenCalledTimes(1);
  expect(storage.pincode.get()).not.toContain('1234');
});

test('the biometrics prompt opens once automatically and again by its key', async () => {
  storage.pincode.set(await hashPin('1234'));
  await openLock({ sensor: 'face', passes: [false, true] });
  await waitFor(() => expect(promptBiometrics).toHaveBeenCalledTimes(1));
  expect(getRoute()).toBe('Lock');
  fireEvent.press(screen.getByRole('button', { name: /Password entry|Ввод/ }));
  await waitFor(() => expect(getRoute()).toBe('Welcome'));
});
