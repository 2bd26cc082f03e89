import { useEffect } from 'react';

import { aLogger } from '@/services/logger/aLogger';
import { useSharedMutation } from '@/services/query/useSharedMutation';

import { useIsUnitKnown, useZavozTelematicsValue } from '../../live/useZavozTelematicsState';
import { useZavozTelematicsOfflineMode } from '../../offline/serviceAvailability';
import { getUnitQueryKey } from '../../queries';
import {
  usePendingCommands,
  useZavozTelematicsCommandsController,
} from '../controller/useZavozTelematicsCommandsController';
import { useSendCommand } from '../useSendCommand';
import type { CommandSwitch } from './commandRows';

/** State of a command button. `isPending`: the command is being sent, or the unit has not executed it yet. */
export function useCommandSwitch({
  unitId,
  stateKey,
  activeStateValue,
  activateCommandKey,
  deactivateCommandKey,
}: CommandSwitch) {
  const sendCommand = useSendCommand(unitId);
  const { registerActiveCommand, endWait } = useZavozTelematicsCommandsController();
  const setIsServiceAvailable = useZavozTelematicsOfflineMode();
  const value = useZavozTelematicsValue(unitId, stateKey);
  const isActive = activeStateValue !== undefined && value === activeStateValue;
  const isUnknown = !useIsUnitKnown(unitId) && activeStateValue !== undefined;
  const [nextCommand, previousCommand] = isActive
    ? [deactivateCommandKey, activateCommandKey]
    : [activateCommandKey, deactivateCommandKey];

  const findPending = (code: string | undefined) =>
    pending.find((command) => command.unitId === unitId && command.command === code);
  const pending = usePendingCommands();
  const doneId = isUnknown ? undefined : findPending(previousCommand)?.id;
  useEffect(() => {
    if (doneId) endWait(doneId);
  }, [doneId, endWait]);

  const sendingKey = [...getUnitQueryKey(unitId), 'commands', 'sending', nextCommand];
  const { run, isRunning: isSending } = useSharedMutation(sendingKey, async () => {
    if (!nextCommand) return;
    aLogger.debug(`[RUN_COMMAND] ${nextCommand}`);
    const response = await sendCommand(nextCommand);
    if (response?.result === 'SERVICE_DISABLED') setIsServiceAvailable(false);
    else if (response) registerActiveCommand({ id: response.id, command: nextCommand, unitId });
  });

  return { isActive, isUnknown, isPending: isSending || !!findPending(nextCommand), nextCommand, run };
}
