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

function steer({ units }: Sandbox, unit: SimulatedUnit, wishes: UnitSteering): void {
  const { steering } = unit;
  steering.delayMs = wishes.delayMs ?? steering.delayMs;
  steering.next = wishes.next ?? steering.next;
  steering.isServiceDisabled = wishes.isServiceDisabled ?? steering.isServiceDisabled;
  unit.availableCommands = wishes.availableCommands ?? unit.availableCommands;
  if (wishes.state) units.changeState(unit, wishes.state);
  if (wishes.event) units.raiseEvent(unit, wishes.event.code, wishes.event.alarm ?? false);
  if (wishes.endCommands) units.endAll(unit);
  if (wishes.park) units.park(unit);
  if (wishes.drive) units.drive(unit, wishes.drive);
}

export function addUnitRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  const findUnit = ({ params }: FastifyRequest, shouldFit = false) => {
    const { world } = sandbox;
    const car = world.cars.find(({ vin }) => vin === (params as { vin: string }).vin);
    const unit = car && (shouldFit ? fitUnit(world, car) : getUnit(world, car));
    return unit ?? refuse(404, 'not_found', 'No car with a unit has this VIN.');
  };

  app.get('/sandbox/units/:vin', (request) => findUnit(request));
  app.post('/sandbox/units/:vin', async (request) => {
    const wishes: UnitSteering = readJson(request);
    const unit = findUnit(request, wishes.fit);
    steer(sandbox, unit, wishes);
    return unit.steering;
  });
}
