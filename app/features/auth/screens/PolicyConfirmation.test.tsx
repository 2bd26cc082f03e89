import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { DataPolicyTypeEnum } from '@/api/users/enumerations';
import { navigationRef } from '@/navigation/navigationRef';
import { PersonalDataPolicyApi } from '@/services/backend/registry/users';
import { queryConfig } from '@/services/query/queryClient';
import { storage } from '@/services/storage/storage';

import { PolicyConfirmation } from './PolicyConfirmation';

jest.mock('@/services/backend/registry/users', () => ({
  PersonalDataPolicyApi: {
    dataPolicyControllerFindMany: jest.fn(),
    dataPolicyControllerSaveHistory: jest.fn(),
  },
}));

const { dataPolicyControllerFindMany: findMany, dataPolicyControllerSaveHistory: save } =
  jest.mocked(PersonalDataPolicyApi);
const respondWith = (...policyIds: string[]) =>
  ({ data: policyIds.map((policyId) => ({ policyId, type: DataPolicyTypeEnum.Privacy })) }) as never;

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const getRoute = () => navigationRef.getCurrentRoute()?.name;

function open() {
  storage.setTokens('access', 'refresh');
  const queries = { ...queryConfig.queries, retry: false, gcTime: Infinity };
  const client = new QueryClient({ defaultOptions: { queries, mutations: { gcTime: Infinity } } });
  render(
    <QueryClientProvider client={client}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Tabs" component={Nothing} />
          <Stack.Screen name="PolicyConfirmation" component={PolicyConfirmation} />
          <Stack.Screen name="Privacy" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  act(() => navigationRef.navigate('PolicyConfirmation'));
  return client;
}

/** As on Android, the handler that was added last is called first. */
function mockSystemBack(): () => void {
  const handlers = new Set<() => unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler as () => unknown);
    return { remove: () => handlers.delete(handler as () => unknown) };
  });
  return () => act(() => void [...handlers].reverse().some((handler) => handler()));
}

beforeEach(() => [findMany, save].forEach((operation) => operation.mockReset()));

test('after a failed request the user can only retry; with an empty list the screen can be closed', async () => {
  findMany.mockRejectedValueOnce(new Error('refused'));
  open();
  const retry = await screen.findByRole('button', { name: /Try again|Попробовать/ });
  findMany.mockResolvedValue(respondWith());
  fireEvent.press(retry);
  const accept = await screen.findByRole('button', { name: /To accept|Принять/, disabled: false });
  expect(getRoute()).toBe('PolicyConfirmation');

  fireEvent.press(accept);
  await waitFor(() => expect(getRoute()).toBe('Tabs'));
  expect(save).not.toHaveBeenCalled();
});

test('cannot be left before consent, but does not close a screen above it', async () => {
  const pressBack = mockSystemBack();
  findMany.mockResolvedValueOnce(respondWith('privacy')).mockResolvedValue(respondWith());
  let finishSaving = () => {};
  save.mockReturnValue(new Promise((resolve) => (finishSaving = () => resolve({} as never))));
  const client = open();
  fireEvent.press(await screen.findByRole('checkbox'));
  act(() => navigationRef.navigate('Privacy'));
  pressBack();
  pressBack();
  expect(getRoute()).toBe('PolicyConfirmation');

  fireEvent.press(screen.getByRole('button', { name: /To accept|Принять/ }));
  await waitFor(() => expect(save).toHaveBeenCalledWith('privacy'));
  act(() => navigationRef.navigate('Privacy'));
  finishSaving();
  await waitFor(() => expect(client.isMutating()).toBe(0));
  expect(getRoute()).toBe('Privacy');
});
