import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { navigationRef } from '@/navigation/navigationRef';
import { isBlocked, unblock } from '@/platform/uiBlockers';

import { setPinExpiration } from '../pinUnlock';
import { useHandleLogin } from './useHandleLogin';

const mockExchange = jest.fn(async () => ({ token: 'access' }));
jest.mock('../tokens/tokenExchange', () => ({ getAccessTokenAndSave: () => mockExchange() }));
jest.mock('@/services/marketing/mindbox', () => ({ executeMindboxOperation: jest.fn() }));
jest.mock('@/services/push/pushToken', () => ({ sendFcmToken: jest.fn() }));

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const screens = ['Tabs', 'LoginByPhone', 'PhoneVerification', 'SuccessfulSignUp', 'ChangePassword', 'Lock'];

async function signIn(stack: string[], options?: Parameters<typeof useHandleLogin>[0]) {
  const client = new QueryClient();
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <NavigationContainer ref={navigationRef} initialState={{ routes: stack.map((name) => ({ name })) }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {screens.map((name) => (
            <Stack.Screen key={name} name={name} component={Nothing} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      {children}
    </QueryClientProvider>
  );
  const { result } = renderHook(() => useHandleLogin(options), { wrapper });
  await act(() => result.current({ code: 'code', state: 'state' }));
}
const getStack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => {
  unblock('lock');
  jest.useFakeTimers();
  setPinExpiration(0);
});
afterEach(() => jest.useRealTimers());

test.each([
  { from: ['Tabs', 'LoginByPhone'], to: ['Tabs', 'LoginByPhone', 'Lock'] },
  { from: ['Tabs', 'LoginByPhone'], isUnlocked: true, to: ['Tabs'] },
  { from: ['Tabs', 'PhoneVerification'], isRegistration: true, to: ['Tabs', 'SuccessfulSignUp'] },
  { from: ['Tabs', 'PhoneVerification'], isForgotPassword: true, to: ['Tabs', 'ChangePassword'] },
  // The user has gone back while the code was being checked.
  { from: ['Tabs'], isRegistration: true, to: ['Tabs', 'SuccessfulSignUp'] },
])('goes from $from to $to and blocks links and pushes meanwhile', async ({ from, to, ...options }) => {
  if (options.isUnlocked) setPinExpiration();
  await signIn(from, options);
  expect(isBlocked()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(getStack()).toEqual(to);
  expect(isBlocked()).toBe(to.includes('Lock'));
});

test('a sign-in that fails blocks nothing', async () => {
  mockExchange.mockRejectedValueOnce(new Error('down'));
  await expect(signIn(['Tabs', 'LoginByPhone'])).rejects.toThrow('down');
  expect(isBlocked()).toBe(false);
});
