import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';

import type { TelematicsButtonProps } from './telematicsButtonTypes';
import { ZeltoTelematicsEngineButton as Engine } from './ZeltoTelematicsEngineButton';
import { ZeltoTelematicsLockButton as Lock } from './ZeltoTelematicsLockButton';
import { ZeltoTelematicsSunroofButton as Sunroof } from './ZeltoTelematicsSunroofButton';
import { ZeltoTelematicsTrunkButton as Trunk } from './ZeltoTelematicsTrunkButton';
import { ZeltoTelematicsWindowsButton as Windows } from './ZeltoTelematicsWindowsButton';

let mockCar: object;
const mockCalls: unknown[] = [];
jest.mock('../vehicleState/useActiveCar', () => ({ useActiveCar: () => mockCar }));
jest.mock('../connection/useCarCommand', () => ({
  useCarCommand: () => (command: () => unknown) => command(),
}));
jest.mock('@/platform/telematicsSdk', () => ({
  ZAVTelematics: new Proxy(
    {},
    {
      get:
        (_, name) =>
        (...args: unknown[]) =>
          mockCalls.push(name, ...args),
    },
  ),
}));

const onPress = jest.fn();

function renderButton(
  Button: ComponentType<TelematicsButtonProps>,
  state: ZAVVehicleState | undefined,
  granted: number[],
) {
  mockCar = {
    state,
    permissions: Object.fromEntries(granted.map((id) => [id, { id, state: 1 }])),
    vehicle: { maxEngineDuration: 12, skylightType: 1 },
    config: { autorunDuration: 15 },
  };
  render(<Button onPress={onPress} />, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={new QueryClient()}>{children}</QueryClientProvider>
    ),
  });
}

/** React Native sends `press` only for a touch that was not cancelled. */
async function hold(duration: number, { isCancelled = false, slide = 0 } = {}) {
  const send = (name: string, pageX = 0) =>
    fireEvent(screen.getByRole('button'), name, { nativeEvent: { pageX, pageY: 0 } });
  send('pressIn');
  await act(() => jest.advanceTimersByTimeAsync(duration));
  send('pressMove', slide);
  send('pressOut');
  if (!isCancelled) send('press');
  await act(() => jest.advanceTimersByTimeAsync(10));
}

beforeEach(() => {
  jest.useFakeTimers();
  mockCalls.length = 0;
  onPress.mockClear();
});
afterEach(() => jest.useRealTimers());

it.each([
  ['too short', 900, {}, [], 1],
  ['whole', 1000, {}, ['unlockDoors'], 0],
  ['cancelled', 1500, { isCancelled: true }, [], 0],
  ['slid away', 1500, { slide: 100, isCancelled: true }, [], 0],
])('a hold that is %s', async (_, duration, ending, calls, taps) => {
  renderButton(Lock, {}, [2031]);
  await hold(duration, ending);
  expect(mockCalls).toEqual(calls);
  expect(onPress).toHaveBeenCalledTimes(taps);
});

it.each([
  [{}, [2011], ['startEngine', 12], Engine],
  [{}, [2012], ['startEngine', 10], Engine],
  [{ engineState: 1 }, [2013], ['stopEngine'], Engine],
  [{ engineState: true }, [2011], [], Engine],
  [undefined, [2013], [], Engine],
  [undefined, [2031], [], Lock],
  [undefined, [2033], [], Lock],
  [{ doorsUnlocked: 1 }, [2033], ['lockDoors'], Lock],
  [{}, [206, 2062], ['ventilateWindows'], Windows],
  [{ leftWindowState: 1 }, [206, 2063], ['closeWindows'], Windows],
  [{ leftWindowState: 3 }, [206, 2062], [], Windows],
  [{}, [2051, 2032], ['openPowerTrunkDoor'], Trunk],
  [{}, [2032], ['unlockTrunkDoor'], Trunk],
  [undefined, [], [], Trunk],
  [{ powerTrunkDoorState: 3 }, [2051, 2052], ['closePowerTrunkDoor'], Trunk],
  [{ powerTrunkDoorState: 3 }, [2032], [], Trunk],
  [{ sunroofState: 0 }, [207, 2072], ['tiltSunroof', 2], Sunroof],
  [{ sunroofState: 1 }, [207, 2073], ['closeSunroof', 2], Sunroof],
])('in the state %j with the permissions %j a hold sends %j', async (state, granted, calls, Button) => {
  renderButton(Button, state, granted);
  await hold(1000);
  expect(mockCalls).toEqual(calls);
});
