import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';

import { useZavozTelematicsValue } from '../../live/useZavozTelematicsState';
import { useZavozTelematicsOfflineMode } from '../../offline/serviceAvailability';
import { getTelematicsLocationQueryKey, getTelematicsStateQueryKey } from '../../queries';
import { useZavozTelematicsCommandsController } from '../controller/useZavozTelematicsCommandsController';
import { hasEnded, useTelematicsCommandState, useTelematicsExecutingCommandsQuery } from '../queries';
import { TelematicsCommandsEnum } from '../TelematicsCommandsEnum';
import { useSendCommand } from '../useSendCommand';
import type { CommandSwitch } from './commandRows';

/** The life of a command button: which way it stands, what it sends, and how long it waits for the unit. */
export function useCommandSwitch({
  unitId,
  stateKey,
  activeStateValue,
  activateCommandKey,
  deactivateCommandKey,
}: CommandSwitch) {
  const client = useQueryClient();
  const sendCommand = useSendCommand(unitId);
  const { registerActiveCommand } = useZavozTelematicsCommandsController();
  const setIsServiceAvailable = useZavozTelematicsOfflineMode();
  const value = useZavozTelematicsValue(unitId, stateKey);
  const isActive = activeStateValue !== undefined && value === activeStateValue;
  const nextCommand = isActive ? deactivateCommandKey : activateCommandKey;
  const showsEffectOf = (command: string) =>
    command === (isActive ? activateCommandKey : deactivateCommandKey);

  const executing = useTelematicsExecutingCommandsQuery(unitId).data;
  const running = [activateCommandKey, deactivateCommandKey]
    .map((command) => command && executing?.[command])
    .find((state) => state?.result && !hasEnded(state));

  // The command that the button has sent or taken over last, and whether the wait for it is over.
  const [own, setOwn] = useState<{ id: string; command: string } | undefined>(running);
  const [settledId, setSettledId] = useState<string>();
  const pending = own?.id === settledId ? undefined : own;
  if (pending && showsEffectOf(pending.command)) setSettledId(pending.id);

  const [seenExecuting, setSeenExecuting] = useState(executing);
  if (executing !== seenExecuting) {
    setSeenExecuting(executing);
    if (!pending && running && !showsEffectOf(running.command)) setOwn(running);
  }

  useEffect(() => {
    if (own) registerActiveCommand({ id: own.id, command: own.command, unitId });
  }, [own, unitId, registerActiveCommand]);

  const state = useTelematicsCommandState(unitId, pending?.id ?? '', { enabled: !!pending }).data;
  const isPosition = activateCommandKey === TelematicsCommandsEnum.Position;
  const handleResult = useEffectEvent(() => {
    if (!pending || !state) return;
    aLogger.debug('[COMMAND_STATE]', state);
    if (!hasEnded(state)) return;
    const changed = isPosition ? getTelematicsLocationQueryKey(unitId) : getTelematicsStateQueryKey(unitId);
    // A live state may free the button meanwhile, for a command that is not this one.
    void refreshQueries(client, [changed]).then(() =>
      setOwn((latest) => (latest?.id === pending.id ? undefined : latest)),
    );
  });
  useEffect(() => handleResult(), [pending?.id, state?.result]);

  const run = async () => {
    if (!nextCommand) return;
    aLogger.debug(`[RUN_COMMAND] ${nextCommand}`);
    const answer = await sendCommand(nextCommand);
    if (!answer) return;
    if (answer.result === 'SERVICE_DISABLED') {
      setIsServiceAvailable(false);
      return;
    }
    // Not left to the effect above: the screen may have been closed by now.
    registerActiveCommand({ id: answer.id, command: answer.command, unitId });
    setOwn({ id: answer.id, command: nextCommand });
  };

  return { isActive, isPending: !!pending, nextCommand, run };
}
