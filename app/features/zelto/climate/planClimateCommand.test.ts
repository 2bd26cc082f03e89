/*
 * Checks which SDK calls and events a change of the climate form leads to. A helper plans the
 * command for one mode, sends it to a fake SDK that records each call, and returns the events and
 * calls for comparison. Further cases cover bursts of several modes, where commands are merged or
 * dropped, and one press, where one command makes two calls in a fixed order. Nothing reaches a
 * car.
 */
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import type { ZAVCarOperations } from '@/platform/telematicsSdk/types';

import {
  type ClimateForm,
  getClimateFormFromState,
  ZeltoTelematicsApplyClimateMode as Mode,
} from './form/ClimateForm';
import { planClimateCommand } from './planClimateCommand';

/**
 * The type decides `autoConditioner`: 1 gives true here, and the cases with type 0 expect false.
 */
const automatic: VehicleBody = { vin: 'VIN', airConditionerType: 1 };
/**
 * The parameters that the expected `controlClimate` calls have in common. They match an empty
 * state: climate off, 24 degrees, and 10 minutes as long as storage holds no duration.
 */
const base = { duration: 10, enable: false, autoConditioner: true, temperature: 24 };

const grant = (ids: number[]) => Object.fromEntries(ids.map((id) => [id, { id, state: 1 }]));

/** Returns the events and the SDK calls. The call named `failing` is rejected. */
async function send(
  mode: Mode,
  changes: Partial<ClimateForm>,
  ids: number[],
  vehicle = automatic,
  failing = '',
) {
  // Keeps the order of the calls, which matters for one press.
  const calls: unknown[][] = [];
  const record =
    (name: string) =>
    (...args: unknown[]) => {
      // Recorded before the result is decided, so a rejected call also appears in the list.
      calls.push([name, ...args]);
      return name === failing ? Promise.reject(new Error('Refused')) : Promise.resolve({});
    };
  // Starts from a form read without a state, in which each switch and seat level is off, so a row
  // lists only what differs.
  const values = { ...getClimateFormFromState(), ...changes };
  // A single mode is expected to give a single command, so only the first is taken.
  const [command] = planClimateCommand([mode], values, vehicle, grant(ids));
  // The proxy answers to whatever method name is used, so an unexpected call shows up in the
  // comparison instead of failing as a missing method. The second argument is the check of the
  // active car, which passes here.
  await command!.send(
    new Proxy({} as ZAVCarOperations, { get: (_, name: string) => record(name) }),
    async () => true,
  );
  return { events: command!.events.map(({ event }) => event), calls };
}

// Columns: name, mode, form changes, permission ids, expected events, and the one expected call.
// In the first row the driver's heating is sent at 2 and the passenger's ventilation at 0, while
// the left seat is left out despite its level of 3. Changing the temperature sends `enable: true`
// although the form has the climate off. Purification without its permission still sends the
// command, but without the parameter or an event.
it.each<[string, Mode, Partial<ClimateForm>, number[], string[], unknown[]]>([
  [
    'a heated seat leaves its ventilation and the seats without permissions unset',
    Mode.seatsControl,
    { driverSeatHeatingLevel: 2, leftSeatHeatingLevel: 3 },
    [2141, 2143, 2144, 20412],
    ['SB00043', 'SB00032'],
    ['controlSeatsClimate', { ...base, passengerVentilationLevel: 0, driverSeatHeatingLevel: 2 }],
  ],
  [
    'a seat by the climate command',
    Mode.climateSeatsControl,
    { rightVentilationLevel: 1 },
    [20415, 20413, 2141],
    ['SB00046'],
    ['controlClimate', { ...base, rightVentilationLevel: 1 }],
  ],
  [
    'windshield heating on',
    Mode.windshieldHeating,
    { windshieldHeating: true, duration: 15 },
    [],
    ['SB00028'],
    ['enableWindshieldHeating', 15],
  ],
  ['windshield heating off', Mode.windshieldHeating, {}, [], ['SB00029'], ['disableWindshieldHeating']],
  [
    'windshield heating by the climate command',
    Mode.climateWindshieldHeating,
    { windshieldHeating: true },
    [20416, 2045],
    ['SB00028'],
    ['controlClimate', { ...base, windshieldHeating: true, windshieldAirDefrost: false }],
  ],
  [
    'the steering wheel on',
    Mode.steeringWheelHeating,
    { steeringWheelHeating: true },
    [],
    ['SB00030'],
    ['enableSteeringWheelHeating'],
  ],
  [
    'a temperature switches the climate on',
    Mode.temperatureChange,
    { temperature: 21.5 },
    [],
    ['SB00021'],
    ['controlClimate', { ...base, enable: true, temperature: 21.5 }],
  ],
  [
    'defrost',
    Mode.windshieldDefrost,
    { windshieldAirDefrost: true, windshieldHeating: true },
    [2045],
    ['SB00026'],
    ['controlClimate', { ...base, windshieldAirDefrost: true }],
  ],
  [
    'the rear window off',
    Mode.rearWindowDefrost,
    {},
    [20411],
    ['SB00027'],
    ['controlClimate', { ...base, rearAirDefrost: false }],
  ],
  [
    'purification without its permission',
    Mode.airPurification,
    { airPurification: true },
    [],
    [],
    ['controlClimate', base],
  ],
  ['the climate off', Mode.climateControl, {}, [], ['SB00020'], ['controlClimate', base]],
])('%s', async (_, mode, changes, ids, events, call) => {
  // `toEqual` treats undefined parameters as absent, so a command may carry them for functions
  // that it does not set.
  expect(await send(mode, changes, ids)).toEqual({ events, calls: [call] });
});

// The numeric limit wins over the value of "LO" or "HI": with a maximum of 30 and a `hiValue` of
// 31, heating sends 30. Without either, heating sends 100 and cooling 0.
it.each<[Partial<VehicleBody>, boolean, number]>([
  [{ maxTemperature: 30, hiValue: 31 }, true, 30],
  [{ hiValue: 31 }, true, 31],
  [{}, true, 100],
  [{ minTemperature: 16, loValue: 15 }, false, 16],
  [{}, false, 0],
])(
  'an air conditioner without temperatures, %j, heating %s, gets %d',
  async (limits, isHeating, temperature) => {
    const { calls } = await send(Mode.climateControl, { isHeating }, [], {
      vin: 'VIN',
      airConditionerType: 0,
      ...limits,
    });
    expect(calls).toEqual([['controlClimate', { ...base, autoConditioner: false, temperature }]]);
  },
);

// Each row gives the modes in the order of the changes and the names of the calls in the order of
// sending. A repeated mode counts at its last position, which is why the steering wheel goes
// before the climate in the third row. In the last row both calls belong to the cooling command,
// which switches the heating off first.
it.each<[string, Mode[], string[]]>([
  [
    'the commands of two different changes',
    [Mode.climateControl, Mode.windshieldHeating],
    ['controlClimate', 'enableWindshieldHeating'],
  ],
  [
    'one command for several changes of the seats',
    [Mode.seatsControl, Mode.seatsControl],
    ['controlSeatsClimate'],
  ],
  [
    'a repeated change last',
    [Mode.climateControl, Mode.steeringWheelHeating, Mode.climateControl],
    ['disableSteeringWheelHeating', 'controlClimate'],
  ],
  [
    'no temperature command, which would switch the climate on again',
    [Mode.climateControl, Mode.temperatureChange, Mode.climateControl],
    ['controlClimate'],
  ],
  [
    'only the last of heating and cooling',
    [Mode.onePressHeating, Mode.onePressCooling],
    ['onePressHeating', 'onePressCooling'],
  ],
])('a burst sends %s', async (_, burst, expected) => {
  const calls: string[] = [];
  const sdk = new Proxy({} as ZAVCarOperations, {
    // Records only the name, as these cases are about the choice and order of calls, not their
    // parameters.
    get: (_target, name: string) => async () => void calls.push(name),
  });
  // The windshield heating is on and the steering wheel off, so their modes lead to an enabling
  // and a disabling call.
  const values = { ...getClimateFormFromState(), isClimateControlEnabled: true, windshieldHeating: true };
  // Waits for each command before sending the next, so that the recorded order is the order of the
  // plan.
  for (const command of planClimateCommand(burst, values, automatic, {})) {
    await command.send(sdk, async () => true);
  }
  expect(calls).toEqual(expected);
});

describe('one press', () => {
  const ids = [2094, 2096, 2104];
  // Heating and ventilation of the driver's seat are both on here, so the expected levels of 0 and
  // 3 must come from the command and not from the form.
  const allOn = {
    isClimateControlEnabled: true,
    driverSeatHeatingLevel: 3,
    driverVentilationLevel: 3,
    steeringWheelHeating: true,
    windshieldHeating: true,
  };
  // Both calls of one press keep the climate enabled, including the one that only switches the
  // opposite group off.
  const on = { ...base, enable: true, enableAirConditioner: true };

  // The first call is only a preparation: its rejection is swallowed and the heating still
  // follows. The rejected call stays in the list because it is recorded before it fails.
  it('heats even when the cooling cannot be switched off', async () => {
    expect(await send(Mode.onePressHeating, allOn, ids, automatic, 'onePressCooling')).toEqual({
      events: ['SB00023'],
      calls: [
        ['onePressCooling', { ...on, driverVentilationLevel: 0 }],
        ['onePressHeating', { ...on, driverSeatHeatingLevel: 3, enableSteeringWheelHeating: true }],
      ],
    });
  });

  it('switches the heating off before it cools, and fails with the cooling', async () => {
    expect((await send(Mode.onePressCooling, allOn, ids)).calls).toEqual([
      ['onePressHeating', { ...on, driverSeatHeatingLevel: 0, enableSteeringWheelHeating: false }],
      ['onePressCooling', { ...on, driverVentilationLevel: 3 }],
    ]);
    // Here the rejected call is the second and actual one, so its error has to reach the caller.
    await expect(send(Mode.onePressCooling, allOn, ids, automatic, 'onePressCooling')).rejects.toThrow(
      'Refused',
    );
  });

  // The check of the car belongs between the two calls, as the user may have changed cars while
  // the first one was running.
  it('does not send its second call when another car is active', async () => {
    // Has only the two methods that this command may call, hence the cast below.
    const sdk = { onePressCooling: jest.fn(async () => ({})), onePressHeating: jest.fn() };
    const [command] = planClimateCommand(
      [Mode.onePressHeating],
      getClimateFormFromState(),
      automatic,
      grant(ids),
    );
    const checkCar = () => Promise.reject(new Error('Another car'));
    // Unlike a failure of the first call, a failed check is not swallowed: it rejects the whole
    // command.
    await expect(command!.send(sdk as never, checkCar)).rejects.toThrow('Another car');
    expect(sdk.onePressHeating).not.toHaveBeenCalled();
  });
});
