import { createContext, useContext } from 'react';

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
}

export const CommandsControllerContext = createContext<CommandsController>({
  setOpenTelematicsUnitId: () => undefined,
  registerActiveCommand: () => undefined,
  unRegisterActiveCommand: () => undefined,
});

/** The operations keep their identity. */
export const useZavozTelematicsCommandsController = () => useContext(CommandsControllerContext);
