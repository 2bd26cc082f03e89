import { createContext, useContext, useSyncExternalStore } from 'react';

export interface ActiveCommand {
  id: string;
  /** Mobile code. */
  command: string;
  unitId: string;
}

export interface CommandsController {
  /** The unit whose remote control is open. Its buttons show the progress, so there is no progress toast. */
  setOpenTelematicsUnitId: (unitId: string | null) => void;
  /** Follows a command until it has a result. Ignores commands that it knows already. */
  registerActiveCommand: (command: ActiveCommand) => void;
  unRegisterActiveCommand: (commandId: string) => void;
  /** Commands whose buttons show a spinner, the latest last. */
  getPending: () => readonly ActiveCommand[];
  subscribeToPending: (listener: () => void) => () => void;
  /** Stops the spinner before there is a result, because the state of the car has already changed. */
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

/** The returned functions never change, so they are safe as effect dependencies. */
export const useZavozTelematicsCommandsController = () => useContext(CommandsControllerContext);

export function usePendingCommands(): readonly ActiveCommand[] {
  const { subscribeToPending, getPending } = useZavozTelematicsCommandsController();
  return useSyncExternalStore(subscribeToPending, getPending);
}
