import { createContext, useContext, useSyncExternalStore } from 'react';

export interface ActiveCommand {
  id: string;
  /** Its mobile code. */
  command: string;
  unitId: string;
}

export interface CommandsController {
  /** The unit whose screen is in front, and shows the progress of its commands itself. */
  setOpenTelematicsUnitId: (unitId: string | null) => void;
  /** Follows a command to its end, unless it is followed already or has ended. */
  registerActiveCommand: (command: ActiveCommand) => void;
  unRegisterActiveCommand: (commandId: string) => void;
  /** The commands that a button still waits for, the latest last. */
  getPending: () => readonly ActiveCommand[];
  subscribeToPending: (listener: () => void) => () => void;
  /** The car shows already what the command was sent for: nobody has to wait for its result. */
  endWait: (commandId: string) => void;
}

const nothingPending: readonly ActiveCommand[] = [];

export const CommandsControllerContext = createContext<CommandsController>({
  setOpenTelematicsUnitId: () => undefined,
  registerActiveCommand: () => undefined,
  unRegisterActiveCommand: () => undefined,
  getPending: () => nothingPending,
  subscribeToPending: () => () => undefined,
  endWait: () => undefined,
});

/** The operations keep their identity. */
export const useZavozTelematicsCommandsController = () => useContext(CommandsControllerContext);

export function usePendingCommands(): readonly ActiveCommand[] {
  const { subscribeToPending, getPending } = useZavozTelematicsCommandsController();
  return useSyncExternalStore(subscribeToPending, getPending);
}
