import type { UnitState } from './SimulatedUnit';

interface UnitCommand {
  /** The message code in the history after a success. */
  message?: string;
  changes?: UnitState;
  /** The message code of the failure if the state is already as the command would set it. */
  failsIfDone?: string;
}

/** By mobile code. */
export const unitCommands: Record<string, UnitCommand> = {
  REMOTEON: {
    message: 'IGNITION_ON',
    changes: { ENGINE_STATE: 'RUNNING', IGNITION: 'ON', VEHICLE_CHARGE_VOLT: 12.9 },
    failsIfDone: 'ENGINE_START_FAIL_ALREADY',
  },
  REMOTEOFF: {
    message: 'ENGINE_STOP_SUCCESS',
    changes: { ENGINE_STATE: 'STOPPED', IGNITION: 'OFF', VEHICLE_CHARGE_VOLT: 12.6 },
    failsIfDone: 'ENGINE_STOP_FAIL_ALREADY',
  },
  GUARD_ON: { message: 'GUARD_ON_SUCCESS', changes: { MODE: 'GUARD_MODE_ON', CAR_LOCK: 'CLOSED' } },
  GUARD_OFF: { message: 'GUARD_OFF_SUCCESS', changes: { MODE: 'GUARD_MODE_OFF', CAR_LOCK: 'OPEN' } },
  LOCK_ON: { message: 'LOCK_ON_OK', changes: { CAR_LOCK: 'CLOSED' } },
  LOCK_OFF: { message: 'LOCK_OFF_OK', changes: { CAR_LOCK: 'OPEN' } },
  FINDME_ON: { message: 'FIND_ME_ON_SUCCESS', changes: { ALARM_STATUS: 'ON' } },
  FINDME_OFF: { message: 'FIND_ME_OFF_SUCCESS', changes: { ALARM_STATUS: 'OFF' } },
  VALETON: { message: 'SERVICE_ON', changes: { MODE: 'SERVICE_STATE_MODE' } },
  VALETOFF: { message: 'SERVICE_OFF', changes: { MODE: 'GUARD_MODE_OFF' } },
  LIGHT_ON: { message: 'LIGHT_ON_SUCCESS' },
  HORN_ON: {},
  POSITION: {},
};

/** The first change is the purpose of the command, so only that one is compared. */
export function isDone({ changes = {} }: UnitCommand, state: UnitState): boolean {
  const [[code, value] = []] = Object.entries(changes);
  return code !== undefined && state[code] === value;
}
