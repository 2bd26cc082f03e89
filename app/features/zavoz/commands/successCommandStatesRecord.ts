import { TelematicsCommandsEnum as Command } from './TelematicsCommandsEnum';
import { TelematicsStateEnum as State } from '../state/TelematicsStateEnum';

interface CommandEffect {
  state: State;
  activeValue?: string;
}

const effects = {
  [Command.FindMeOn]: { state: State.AlarmStatus, activeValue: 'ON' },
  [Command.FindMeOff]: { state: State.AlarmStatus, activeValue: 'OFF' },
  [Command.GuardOn]: { state: State.Mode, activeValue: 'GUARD_MODE_ON' },
  [Command.GuardOff]: { state: State.Mode, activeValue: 'GUARD_MODE_OFF' },
  [Command.HornOn]: { state: State.None },
  [Command.Position]: { state: State.None },
  [Command.LightOn]: { state: State.None },
  [Command.ValetOn]: { state: State.Mode, activeValue: 'SERVICE_STATE_MODE' },
  [Command.ValetOff]: { state: State.Mode },
  [Command.RemoteOn]: { state: State.EngineState, activeValue: 'RUNNING' },
  [Command.RemoteOff]: { state: State.EngineState, activeValue: 'STOPPED' },
  [Command.LockOn]: { state: State.CarLock, activeValue: 'CLOSED' },
  [Command.LockOff]: { state: State.CarLock, activeValue: 'OPEN' },
};

/** Without `& Command`, TypeScript 6 widens these keys to the whole enum. */
export type SendableCommand = keyof typeof effects & Command;

/** The state that each command changes, for the buttons. Toasts depend on the result of the command instead. */
export const successCommandStatesRecord: Record<SendableCommand, CommandEffect> = effects;
