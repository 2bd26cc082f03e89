/*
 * Lets a client inspect and change a simulated car over HTTP, and passes car operations on to
 * callCar. The routes below /sandbox/cars/ and the log find the car through getCar, which answers
 * 404 for an unknown VIN. A steering request first changes the car in place and then returns the
 * same report as the GET route, so the caller sees the result of its own change.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';

import { readJson } from '../http/body';
import { Refusal } from '../Refusal';
import type { Sandbox } from '../Sandbox';
import { callCar } from './callCar';
import { drawLoginScreen } from './loginScreen';
import { findCar, getSimulatedCar } from './platform';
import { showState, type SimulatedCar } from './SimulatedCar';

/** The body of `POST /sandbox/cars/VIN`. README.md explains the fields. */
export interface CarSteering {
  state?: { [Field in keyof ZAVVehicleState]?: ZAVVehicleState[Field] | null };
  vehicle?: { [Field in keyof VehicleBody]?: VehicleBody[Field] | null };
  drives?: SimulatedCar['drives'];
  charges?: SimulatedCar['charges'];
  plans?: SimulatedCar['plans'];
  withoutPermissions?: number[];
  delayMs?: number;
  expireTask?: boolean;
  expireToken?: boolean;
  omitState?: boolean;
  fail?: { operation?: string; code: string; times?: number };
}

/** The response of `GET /sandbox/cars/VIN`. */
export type CarReport = ReturnType<typeof report>;

/** Null removes a field. */
const merge = <Fields extends object>(fields: Fields, changes: object | undefined) =>
  Object.fromEntries(
    Object.entries({ ...fields, ...changes }).filter(([, value]) => value !== null),
  ) as Fields;

/**
 * Fields left out of the changes keep their present values. Plans, drives, charges and permissions
 * are replaced as whole lists, while state and vehicle are merged field by field.
 */
function steer(sandbox: Sandbox, car: SimulatedCar, changes: CarSteering): void {
  const { steering } = car;
  car.state = merge(car.state, changes.state);
  car.vehicle = merge(car.vehicle, changes.vehicle);
  car.drives = changes.drives ?? car.drives;
  car.charges = changes.charges ?? car.charges;
  car.plans = changes.plans ?? car.plans;
  steering.withoutPermissions = changes.withoutPermissions ?? steering.withoutPermissions;
  steering.delayMs = changes.delayMs ?? steering.delayMs;
  steering.omitState = changes.omitState ?? steering.omitState;
  // Adds to the failures already listed. times is 1 unless the request gives its own number,
  // because the spread comes last.
  if (changes.fail) steering.failures.push({ times: 1, ...changes.fail });
  if (changes.expireTask) car.tasks = {};
  // Tokens belong to the world and not to one car, so this signs out the users of all cars.
  if (changes.expireToken) sandbox.world.zelto.tokens = [];
  // The shown state also depends on the vehicle, as with powerType, so a change of either is
  // announced.
  if (changes.state || changes.vehicle) sandbox.carUpdates.announce(car.vehicle.vin);
}

function report({ world }: Sandbox, car: SimulatedCar) {
  const { calls, vehicle, drives, charges, plans, isAntiTheftOn, loginCode, zones, destinations } = car;
  const events = world.zelto.events.filter(({ vin }) => vin === vehicle.vin);
  return {
    state: showState(car),
    calls,
    events,
    vehicle,
    drives,
    charges,
    plans,
    isAntiTheftOn,
    loginCode,
    zones,
    destinations,
  };
}

export function addCarRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  const getCar = ({ params }: FastifyRequest) => {
    const car = findCar(sandbox.world, (params as { vin: string }).vin);
    if (!car) throw new Refusal(404, { message: 'No car has this VIN' });
    // Creates the simulated car on first use, so a car that was never called can be steered too.
    return getSimulatedCar(sandbox.world, car);
  };

  app.post('/sandbox/car/:operation', (request) =>
    callCar(sandbox, (request.params as { operation: string }).operation, readJson(request)),
  );
  app.get('/sandbox/car/:vin/log.txt', (request, reply) =>
    reply.type('text/plain').send(getCar(request).log),
  );

  app.get('/sandbox/problem-reports', () => sandbox.world.zelto.problemReports);
  app.get('/sandbox/cars/:vin', (request) => report(sandbox, getCar(request)));
  app.get('/sandbox/cars/:vin/screen', (request, reply) =>
    reply.type('text/html; charset=utf-8').send(drawLoginScreen(getCar(request))),
  );
  app.post('/sandbox/cars/:vin', async (request) => {
    const car = getCar(request);
    steer(sandbox, car, readJson(request));
    return report(sandbox, car);
  });
}
