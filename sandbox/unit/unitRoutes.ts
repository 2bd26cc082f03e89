/*
 * Lets a developer inspect a simulated unit by the VIN of its car and steer it over HTTP. A POST
 * finds or fits the unit, hands the body to `steer`, and answers with the steering values now in
 * force. Those values stay on the unit and decide how `Units` treats later commands.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { readJson } from '../http/body';
import { refuse } from '../Refusal';
import type { Sandbox } from '../Sandbox';
import { fitUnit, type ForcedOutcome, getUnit, type SimulatedUnit, type UnitState } from './SimulatedUnit';
import type { Drive } from './Units';

/** The body of `POST /sandbox/units/VIN`. README.md explains the fields. */
export interface UnitSteering {
  fit?: boolean;
  state?: UnitState;
  availableCommands?: string[];
  event?: { code: string; alarm?: boolean };
  drive?: Drive;
  park?: boolean;
  delayMs?: number;
  next?: ForcedOutcome;
  endCommands?: boolean;
  isServiceDisabled?: boolean;
}

function steer({ units }: Sandbox, unit: SimulatedUnit, changes: UnitSteering): void {
  const { steering } = unit;
  // A field left out keeps its old value, while 0 and `false` are taken over.
  steering.delayMs = changes.delayMs ?? steering.delayMs;
  steering.next = changes.next ?? steering.next;
  steering.isServiceDisabled = changes.isServiceDisabled ?? steering.isServiceDisabled;
  unit.availableCommands = changes.availableCommands ?? unit.availableCommands;
  // The state changes before `endCommands`, so the ending commands are compared with the new
  // state.
  if (changes.state) units.changeState(unit, changes.state);
  if (changes.event) units.raiseEvent(unit, changes.event.code, changes.event.alarm ?? false);
  if (changes.endCommands) units.endAll(unit);
  // Parking comes before driving: a request with both closes the old trip and then starts a new
  // one.
  if (changes.park) units.park(unit);
  if (changes.drive) units.drive(unit, changes.drive);
}

export function addUnitRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  const findUnit = ({ params }: FastifyRequest, shouldFit = false) => {
    // Read for each request, so that a replaced world is used.
    const { world } = sandbox;
    const car = world.cars.find(({ vin }) => vin === (params as { vin: string }).vin);
    const unit = car && (shouldFit ? fitUnit(world, car) : getUnit(world, car));
    return unit ?? refuse(404, 'not_found', 'No car with a unit has this VIN.');
  };

  app.get('/sandbox/units/:vin', (request) => findUnit(request));
  app.post('/sandbox/units/:vin', async (request) => {
    const changes: UnitSteering = readJson(request);
    const unit = findUnit(request, changes.fit);
    steer(sandbox, unit, changes);
    return unit.steering;
  });
}
