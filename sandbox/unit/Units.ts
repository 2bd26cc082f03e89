/*
 * Simulates how a unit answers: `send` records a command as "SENT" and plans its end, and `end`
 * settles the result, changes the state and tells the owner. Drives and manual changes push their
 * events through the same path, which looks up the owner of the car by its VIN. Commands,
 * messages, trips and state live on the unit, so this class itself holds only the pending timers.
 * Delayed work has to go through `later`, otherwise `cancelAll` cannot stop it.
 */
import { randomUUID } from 'node:crypto';

import type { SentCommand, TelematicsCommandState } from '@/api/telematics/unitRecords';

import { travel } from '../data/telematics/unitPast';
import type { World } from '../data/world';
import type { Gateway } from '../gateway/Gateway';
import { refuse } from '../Refusal';
import { type ForcedOutcome, listStatuses, type SimulatedUnit, type UnitState } from './SimulatedUnit';
import { isDone, unitCommands } from './unitCommands';

/** Push "SENT" after the HTTP response, because the app finds the command by the id in the response. */
const SENT_DELAY_MS = 200;
const COMMAND_DELAY_MS = 1500;

export interface Drive {
  points?: number;
  stepMs?: number;
  speedKm?: number;
}

/** Runs commands and drives of aftermarket units, and pushes their events through the gateway. */
export class Units {
  /**
   * Holds only timers that have not fired yet.
   */
  private timers = new Set<NodeJS.Timeout>();

  constructor(
    private getWorld: () => World,
    private gateway: Gateway,
  ) {}

  /** Use it in place of `setTimeout`: a reset and the end of the sandbox cancel these timers. */
  later(delayMs: number, act: () => void): void {
    // The timer leaves the set before `act` runs, so it is gone even if `act` throws.
    const timer = setTimeout(() => {
      this.timers.delete(timer);
      act();
    }, delayMs);
    this.timers.add(timer);
  }

  cancelAll(): void {
    this.timers.forEach(clearTimeout);
    this.timers.clear();
  }

  /**
   * A refused command, or one sent while the service is disabled, leaves no trace: the checks come
   * before anything is recorded or a forced outcome is used up.
   */
  send(unit: SimulatedUnit, code: string): SentCommand {
    if (!unit.availableCommands.includes(code)) refuse(400, 'bad_request', 'The unit has no such command.');
    const id = randomUUID();
    const { steering } = unit;
    if (steering.isServiceDisabled) return { id, command: code, result: 'SERVICE_DISABLED' };
    const isRunning = unit.commands.some(({ command, result }) => command === code && result === 'SENT');
    if (isRunning && code !== 'POSITION') refuse(409, 'conflict', 'ALREADY_EXECUTING');

    const { next } = steering;
    // A forced outcome that names a command waits for that command. Without a name it takes the
    // next one except "POSITION": after `{ outcome: 'failed' }`, a "POSITION" succeeds and the
    // following "REMOTEON" fails.
    const forced = (next?.command ? next.command === code : code !== 'POSITION') ? next : undefined;
    // One forced outcome serves one command.
    if (forced) delete steering.next;
    const sent: TelematicsCommandState = { id, command: code, result: 'SENT' };
    // The list and both timers share this object, so `end` updates the recorded command in place.
    unit.commands.push(sent);
    unit.commandHistory.unshift({ recordId: { recordId: id }, code, date: new Date().toISOString() });

    const delayMs = steering.delayMs ?? (code === 'POSITION' ? 0 : COMMAND_DELAY_MS);
    // With a delay of 1500 "SENT" goes out at 200 ms and the result at 1500. With a delay of 50
    // both are due at 50 ms, and "SENT" still comes first because its timer is created first.
    this.later(Math.min(SENT_DELAY_MS, delayMs), () => this.push(unit, `C:${id}`, sent));
    if (forced?.outcome !== 'never') this.later(delayMs, () => this.end(unit, sent, forced));
    // A copy, so the caller's answer stays "SENT" when the command ends.
    return { ...sent };
  }

  /** Ends all running commands, also those with the forced outcome "never". */
  endAll(unit: SimulatedUnit): void {
    unit.commands.forEach((command) => this.end(unit, command));
  }

  changeState(unit: SimulatedUnit, changes: UnitState): void {
    Object.assign(unit.state, changes);
    this.pushEvent(unit, 'status', listStatuses(unit));
  }

  raiseEvent(unit: SimulatedUnit, code: string, alarm: boolean): void {
    unit.events.unshift({ id: randomUUID(), code, alarm, isAck: false, createdAt: new Date().toISOString() });
    this.note(unit, code);
    this.pushEvent(unit, 'event', { code, alarm });
  }

  /** Moves the car point by point. The trip stays the current one until the car is parked. */
  drive(unit: SimulatedUnit, { points = 10, stepMs = 1000, speedKm = 40 }: Drive): void {
    const move = () => {
      // Turns by 8 degrees per point and wraps around: 356 becomes 4.
      const course = ((unit.location.course ?? 0) + 8) % 360;
      const place = {
        ...travel(unit.location, course, speedKm / 360),
        speedKm,
        date: new Date().toISOString(),
      };
      unit.currentTrip.push(place);
      // The course is kept on the location because the next move continues from it.
      unit.location = { ...place, course };
      this.pushLocation(unit);
    };
    this.changeState(unit, { ...unitCommands.GUARD_OFF!.changes, ...unitCommands.REMOTEON!.changes });
    // The first point is due at once; with the defaults the tenth follows after 9 seconds.
    for (let step = 0; step < points; step += 1) this.later(step * stepMs, move);
  }

  park(unit: SimulatedUnit): void {
    // Empties the current trip and keeps its points, so parking again without new points adds no
    // trip.
    const tripPoints = unit.currentTrip.splice(0);
    if (tripPoints.length) {
      // The divisor must match the one in `drive`: ten points at 40 give 400 / 360, rounded to 1.1
      // km.
      const distanceKm = tripPoints.reduce((sum, { speedKm }) => sum + (speedKm ?? 0) / 360, 0);
      unit.trips.unshift({
        recordId: { id: randomUUID() },
        startDate: tripPoints[0]!.date,
        endDate: tripPoints.at(-1)!.date,
        distanceKm: Math.round(distanceKm * 10) / 10,
        tripPoints,
      });
    }
    unit.location.speedKm = 0;
    this.pushLocation(unit);
    this.changeState(unit, { ...unitCommands.REMOTEOFF!.changes });
  }

  private end(unit: SimulatedUnit, sent: TelematicsCommandState, forced?: ForcedOutcome): void {
    // A command ends once. Its timer may still fire after `endAll`, and then finds the result
    // already set.
    if (sent.result !== 'SENT') return;
    const command = unitCommands[sent.command] ?? {};
    // Must be read before the changes are applied, since afterwards the state would already match.
    const failure = isDone(command, unit.state) ? command.failsIfDone : undefined;
    if (forced?.outcome === 'timeout') Object.assign(sent, { result: 'TIMEOUT', status: 'TIMEOUT' });
    else if (forced?.outcome === 'failed') Object.assign(sent, { result: 'FAILED', status: forced.status });
    else Object.assign(sent, { result: failure ? 'FAILED' : 'SUCCESS', status: failure });

    // The cast is needed because TypeScript still takes the result for "SENT" after the check at
    // the top.
    const hasWorked = (sent as TelematicsCommandState).result === 'SUCCESS';
    const isPosition = sent.command === 'POSITION';
    if (hasWorked) Object.assign(unit.state, command.changes);
    if (hasWorked && isPosition) unit.location.date = new Date().toISOString();
    const message = hasWorked ? command.message : sent.status;
    if (message) this.note(unit, message);

    // "silent" skips only the pushes; the state and the message history have already changed.
    if (forced?.outcome === 'silent') return;
    this.push(unit, `C:${sent.id}`, sent);
    if (hasWorked && command.changes) this.pushEvent(unit, 'status', listStatuses(unit));
    if (hasWorked && isPosition) this.pushLocation(unit);
  }

  private note(unit: SimulatedUnit, code: string): void {
    const date = new Date().toISOString();
    unit.messages.unshift({ recordId: { recordId: randomUUID() }, code, date, messageDate: date });
  }

  /** The gateway has another name for the speed than the REST response. */
  private pushLocation(unit: SimulatedUnit): void {
    const { speedKm: speed, ...location } = unit.location;
    this.pushEvent(unit, 'location', { ...location, speed });
  }

  private pushEvent(unit: SimulatedUnit, type: string, data: unknown): void {
    this.push(unit, `SO:${unit.zavozUnitId}`, { type, data });
  }

  private push({ vin }: SimulatedUnit, event: string, payload: unknown): void {
    // The world is fetched for each push, so a replaced world is respected. A car without an owner
    // gets no push.
    const userId = this.getWorld().cars.find((car) => car.vin === vin)?.ownerId;
    if (userId) this.gateway.push({ event, payload, userId });
  }
}
