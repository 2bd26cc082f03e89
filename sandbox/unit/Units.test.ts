/*
 * Runs commands and drives against a freshly created world, with a gateway that records pushes in
 * an array. Jest's fake timers let a test play through the delays at once, so they must be
 * installed before `start` and `send` are used. What reaches the owner and what changes in the
 * unit are checked separately, because some forced outcomes make the two differ.
 */
import { type ForcedOutcome, getUnit } from './SimulatedUnit';
import { Units } from './Units';
import { createWorld } from '../data/world';
import type { Gateway, GatewayPush } from '../gateway/Gateway';

function start() {
  const world = createWorld();
  const car = world.cars.find(({ telematics }) => telematics?.system === 'zavoz')!;
  const pushes: GatewayPush[] = [];
  // The copy freezes the payload: `Units` pushes the command object itself and changes it when the
  // command ends, so a stored reference would show "SUCCESS" in place of "SENT".
  const gateway = { push: (push: GatewayPush) => pushes.push(JSON.parse(JSON.stringify(push))) };
  // Events of the unit have a `type`, answers to commands only a `result`.
  const getPushedStates = () =>
    pushes.map(({ payload }) => payload as Record<string, string>).map((p) => p.type ?? p.result);
  return {
    car,
    unit: getUnit(world, car)!,
    units: new Units(() => world, gateway as unknown as Gateway),
    pushes,
    getPushedStates,
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each<[ForcedOutcome['outcome'] | undefined, string[], string]>([
  [undefined, ['SENT', 'SUCCESS', 'status'], 'RUNNING'],
  ['failed', ['SENT', 'FAILED'], 'STOPPED'],
  ['timeout', ['SENT', 'TIMEOUT'], 'STOPPED'],
  ['never', ['SENT'], 'STOPPED'],
  ['silent', ['SENT'], 'RUNNING'],
])('with the outcome %s pushes %j to the owner and leaves the engine %s', (outcome, expected, engine) => {
  const { car, unit, units, pushes, getPushedStates } = start();
  unit.steering.next = outcome && { outcome };
  units.send(unit, 'REMOTEON');
  jest.runAllTimers();
  expect([getPushedStates(), unit.state.ENGINE_STATE]).toEqual([expected, engine]);
  expect(pushes.every(({ userId }) => userId === car.ownerId)).toBe(true);
});

it('rejects a running command except "POSITION", and fails a command without effect', () => {
  const { unit, units } = start();
  // A second "POSITION" passes while the first is still "SENT".
  ['POSITION', 'POSITION', 'REMOTEOFF'].forEach((code) => units.send(unit, code));
  expect(() => units.send(unit, 'REMOTEOFF')).toThrow('409');
  jest.runAllTimers();
  expect(unit.commands.at(-1)).toMatchObject({ result: 'FAILED', status: 'ENGINE_STOP_FAIL_ALREADY' });
});

it('does nothing after its timers were cancelled', () => {
  const { unit, units } = start();
  units.send(unit, 'REMOTEON');
  units.drive(unit, {});
  units.cancelAll();
  // Twelve timers were waiting: two of the command and ten of the drive.
  expect(jest.getTimerCount()).toBe(0);
});
