/*
 * Runs the SDK calls that the app relays to a simulated car. `callCar` records each call and turns
 * failures into refusal codes, while `perform` checks access, waits like a real car, runs the
 * operation and announces the new state. Log operations take a shortcut and are not recorded.
 */
import { randomInt } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';

import type { World } from '../data/world';
import type { Sandbox } from '../Sandbox';
import { CarRefusal, type Operation, operations } from './operations';
import {
  findBoundCar,
  findCar,
  findLiveTask,
  findTokenHolder,
  getSimulatedCar,
  isPermitted,
  listPermissions,
  ZeltoCode,
} from './platform';
import { type CarCall, endTimedFunctions, showState, type SimulatedCar } from './SimulatedCar';

/** The request body of the app's relay. */
export interface RelayedCall {
  vin?: string;
  token?: string;
  taskId?: string;
  isLogging?: boolean;
  args?: unknown[];
}

/** An open map sends a request every five seconds. */
const KEPT_CALLS = 1000;

const logOperations: Record<string, (car?: SimulatedCar) => unknown> = {
  getLogFileByteSize: (car) => Buffer.byteLength(car?.log ?? ''),
  flushLogFile: (car) => void (car && Object.assign(car, { log: '' })),
  // Nothing to do: each line is written immediately.
  commitLogsToFile: () => undefined,
};

/** Checks in the same order as the real platform: token, binding, task, permission. */
function checkAccess(
  world: World,
  { kind, permissions }: Operation,
  { vin, token, taskId }: RelayedCall,
): SimulatedCar {
  const userId = findTokenHolder(world, token);
  if (!userId) throw new CarRefusal(ZeltoCode.StaleToken);
  const car = findBoundCar(world, userId, vin);
  if (!car) throw new CarRefusal(ZeltoCode.NotBound);
  // Reads need no task. Other kinds must name the user's live task, and each such call renews its
  // `usedAt`.
  if (kind !== 'read') {
    const task = findLiveTask(car, userId);
    if (!task || task.id !== taskId) throw new CarRefusal(ZeltoCode.StaleTask);
    task.usedAt = Date.now();
  }
  const granted = listPermissions(car, userId);
  // One granted permission of those listed is enough. An operation without a list skips this
  // check, but an empty list would always be refused.
  if (permissions?.every((id) => !isPermitted(granted, id))) throw new CarRefusal(ZeltoCode.NotPermitted);
  return car;
}

function failOnDemand({ steering }: SimulatedCar, name: string, { kind }: Operation): void {
  // A failure that names an operation hits only that one; without a name it hits any command, but
  // no reads. With `times` 2, the next two matching calls fail.
  const failure = steering.failures.find(
    ({ operation, times }) => times > 0 && (operation ? operation === name : kind === 'command'),
  );
  if (!failure) return;
  failure.times -= 1;
  throw new CarRefusal(failure.code);
}

async function perform(sandbox: Sandbox, name: string, call: RelayedCall): Promise<unknown> {
  // Own properties only, so that an inherited name like "toString" is not taken for an operation.
  if (!Object.hasOwn(operations, name)) throw new CarRefusal(ZeltoCode.NotPermitted);
  const operation = operations[name as keyof typeof operations] as Operation;
  const car = checkAccess(sandbox.world, operation, call);
  const isCommand = operation.kind === 'command';
  // A `delayMs` of 0 is respected; only a missing one gives the random 1000 to 1999 ms.
  if (isCommand) await wait(car.steering.delayMs ?? randomInt(1000, 2000), undefined, { ref: false });

  failOnDemand(car, name, operation);
  // Runs after the wait, so the operation does not see functions whose time ran out meanwhile.
  endTimedFunctions(car);
  const result = operation.run(car, ...((call.args ?? []) as never[]));
  if (!isCommand) return result;
  // After `run`, so that phones get the new state and the timer follows changed end times.
  sandbox.carUpdates.announce(car.vehicle.vin);
  return car.steering.omitState ? {} : { vehicleState: showState(car) };
}

/** Runs one call of the SDK. An error code is a normal response, not an HTTP error. */
export async function callCar(sandbox: Sandbox, name: string, call: RelayedCall) {
  const known = findCar(sandbox.world, call.vin);
  const car = known && getSimulatedCar(sandbox.world, known);
  if (Object.hasOwn(logOperations, name)) return { result: logOperations[name]?.(car) };

  const record: CarCall = { operation: name, args: call.args ?? [], outcome: 'pending' };
  // The list holds the record itself, so the outcome set later shows up in it. Call 1001 pushes
  // out the oldest.
  if (car) car.calls = [...car.calls, record].slice(-KEPT_CALLS);
  try {
    const result = await perform(sandbox, name, call);
    record.outcome = 'ok';
    return { result };
  } catch (failure) {
    // A TypeError means that the arguments do not fit the operation.
    record.outcome = failure instanceof CarRefusal ? failure.code : ZeltoCode.BadParameters;
    return { refusal: record.outcome };
  } finally {
    // Both branches have set the outcome by now, so the line never says "pending".
    if (car && call.isLogging) car.log += `${new Date().toISOString()} ${name} ${record.outcome}\n`;
  }
}
