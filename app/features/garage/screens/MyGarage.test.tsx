import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { useMemo, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { getPoliciesQueryKey } from '@/features/auth/queries';
import type { ClientCar } from '@/features/cars/ClientCar';
import {
  useZeltoTelematicsInfo,
  ZeltoTelematicsInfoContext,
} from '@/features/zelto/connection/useZeltoTelematicsInfo';
import { getTelematicsStateQueryKey } from '@/features/zelto/vehicleState/useTelematicsStateQuery';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { MyGarage } from './MyGarage';

const mockNavigate = jest.fn();
let mockCars: ClientCar[];
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/navigation/useAppNavigation', () => ({ useAppNavigation: () => ({ navigate: mockNavigate }) }));
jest.mock('../tab/useGarageCars', () => ({ useGarageCars: () => ({ cars: mockCars }) }));
jest.mock('../tab/GarageEntries', () => ({ GarageEntries: () => null }));
jest.mock('@/features/profile/UserProfileTopBar', () => ({ UserProfileTopBar: () => null }));
jest.mock('@/features/zelto/widgets/ZeltoTelematicsQuickActions', () => {
  const { View } = jest.requireActual('react-native');
  return {
    ZeltoTelematicsQuickActions: ({
      isDisabled,
      containerStyle,
    }: {
      isDisabled: boolean;
      containerStyle: object;
    }) => <View testID="COMMANDS" aria-disabled={isDisabled} style={containerStyle} />,
  };
});
jest.mock('@/platform/network', () => ({ subscribeToNetwork: () => () => undefined }));
// Offline, so no request is sent. The tests write their data into the cache.
jest.mock('@tanstack/react-query', () => {
  const library = jest.requireActual('@tanstack/react-query');
  library.onlineManager.setOnline(false);
  return library;
});

const { common, myGarage, policy, telematics } = localizedStrings;
const own: ClientCar = { vin: 'OWN', carId: 1, brandId: 301, authorizationType: 0 };
const plain: ClientCar = { vin: 'PLAIN', carId: 2, brandId: 301 };
const shared: ClientCar = { vin: 'SHARED', authorizationType: 1 };

/** Returns the connected car. */
const connect = jest.fn((vin: string): string | null => vin);
let client: QueryClient;

/** Fakes the connection: `connect` decides whether it succeeds. */
function Garage() {
  const defaults = useZeltoTelematicsInfo();
  const [activeVIN, setActiveVIN] = useState<string | null>(null);
  const connection = useMemo(() => {
    const initializeSDK = async (vin: string) => {
      setActiveVIN(connect(vin));
    };
    return { ...defaults, activeVIN, initializeSDK };
  }, [defaults, activeVIN]);
  return (
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 0, right: 0, bottom: 0, left: 0 },
      }}
    >
      <QueryClientProvider client={client}>
        <ZeltoTelematicsInfoContext value={connection}>
          <MyGarage />
        </ZeltoTelematicsInfoContext>
      </QueryClientProvider>
    </SafeAreaProvider>
  );
}

const swipeTo = (index: number) =>
  act(async () =>
    fireEvent(screen.getByTestId('CAR_CAROUSEL'), 'viewableItemsChanged', { viewableItems: [{ index }] }),
  );
const areCommandsShown = () => !!screen.queryByTestId('COMMANDS');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  client = new QueryClient();
  mockCars = [own, plain, shared];
  storage.general.set(GeneralStorageKeysEnum.GARAGE_CAROUSEL_MODE, true);
});
afterEach(() => client.clear());

test('shows the commands of the visible car, after a swipe and after a new list', async () => {
  render(<Garage />);
  await swipeTo(0);
  expect(areCommandsShown()).toBe(true);

  await swipeTo(1);
  expect(areCommandsShown()).toBe(false);
  expect(screen.queryByText(telematics.remoteControl.goToRemoteControl)).toBeNull();
  expect(connect.mock.calls).toEqual([['OWN']]);

  mockCars = [own, shared, plain];
  screen.rerender(<Garage />);
  expect(connect).toHaveBeenLastCalledWith('SHARED');
  expect(areCommandsShown()).toBe(true);

  mockCars = [own, plain];
  screen.rerender(<Garage />);
  expect(areCommandsShown()).toBe(false);
});

test('a new list connects no other car below another screen, but when the user returns', async () => {
  render(<Garage />);
  await swipeTo(0);
  mockIsFocused = false;
  mockCars = [shared, own];
  screen.rerender(<Garage />);
  await swipeTo(0);
  expect(connect.mock.calls).toEqual([['OWN']]);

  mockIsFocused = true;
  screen.rerender(<Garage />);
  expect(connect.mock.calls).toEqual([['OWN'], ['SHARED']]);
});

test('a car that is not connected stays so when the user returns with the same list', async () => {
  connect.mockReturnValueOnce(null);
  render(<Garage />);
  await swipeTo(0);
  for (mockIsFocused of [false, true]) screen.rerender(<Garage />);
  expect(connect.mock.calls).toEqual([['OWN']]);
});

test('the list shows the state of each car, and its button switches the active car', async () => {
  client.setQueryData(getTelematicsStateQueryKey('OWN'), { isOnline: true });
  render(<Garage />);
  await swipeTo(0);
  await swipeTo(1);
  fireEvent.press(screen.getByLabelText(localizedStrings.screenReader.showAsList));
  expect(areCommandsShown()).toBe(true);

  const [ownRow, plainRow, sharedRow] = screen.getAllByTestId('CAR_LIST.ITEM').map(within);
  expect(ownRow!.queryByText(myGarage.online)).not.toBeNull();
  expect(sharedRow!.queryByText(myGarage.offline)).not.toBeNull();
  expect(plainRow!.queryByLabelText(localizedStrings.screenReader.controlThisCar)).toBeNull();

  fireEvent.press(sharedRow!.getByLabelText(localizedStrings.screenReader.controlThisCar));
  expect(connect).toHaveBeenLastCalledWith('SHARED');
});

const filterType = 'TelematicsZAV';
const thenControl = { screenAfterFinished: 'ZeltoTelematicsRemoteControl' };

test.each([
  [false, true, ['ZeltoTelematicsRemoteControl']],
  [false, false, ['ZeltoTelematicsOnboarding', thenControl]],
  [true, true, ['PolicyConfirmation', { filterType, ...thenControl }]],
  [
    true,
    false,
    [
      'PolicyConfirmation',
      { filterType, screenAfterFinished: 'ZeltoTelematicsOnboarding', paramsAfterFinished: thenControl },
    ],
  ],
])(
  'opens the right screen for the remote control: new policy %s, onboarded %s',
  async (isPolicyNew, isOnboarded, route) => {
    client.setQueryData(getPoliciesQueryKey([filterType]), isPolicyNew ? [{ id: 'policy' }] : []);
    storage.general.set(GeneralStorageKeysEnum.ZAV_ONBOARDING_FINISHED, isOnboarded);
    render(<Garage />);
    await swipeTo(0);

    expect(screen.getByTestId('COMMANDS').props['aria-disabled']).toBe(isPolicyNew);
    expect(!!screen.queryByText(policy.description) && !!screen.queryByText(common.watch)).toBe(isPolicyNew);
    fireEvent.press(screen.getByText(telematics.remoteControl.goToRemoteControl));
    expect(mockNavigate.mock.calls).toEqual([route]);
  },
);
