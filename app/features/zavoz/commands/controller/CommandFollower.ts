import { type QueryClient, QueryObserver } from '@tanstack/react-query';

import type { TelematicsCommandState } from '@/api/telematics/unitRecords';
import { IS_DEV } from '@/services/constants/flags';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { socket } from '@/services/realtime/socket';
import type { ToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { getTelematicsCommandTopic } from '../../live/topics';
import { getTelematicsLocationQueryKey, getTelematicsStateQueryKey } from '../../queries';
import { nameUnitInText } from '../nameUnitInText';
import {
  type ExecutingCommands,
  getTelematicsCommandStateQueryOptions,
  getTelematicsExecutingCommandsQueryOptions,
  hasEnded,
} from '../queries';
import { TelematicsCommandsEnum } from '../TelematicsCommandsEnum';
import { getCommandToast } from './getCommandToast';
import type { ActiveCommand, CommandsController } from './useZavozTelematicsCommandsController';

const POLL_INTERVAL_MS = 5000;
/** About a minute of polling. */
const MAX_FAILED_READS = 10;

/** Follows commands until they have a result, by WebSocket and by polling. Shows one toast for each. */
export class CommandFollower implements CommandsController {
  private active = new Map<string, ActiveCommand & { stopObserving: () => void }>();
  private pending: readonly ActiveCommand[] = [];
  private pendingListeners = new Set<() => void>();
  private finished = new Set<string>();
  private adoptedUnits = new Set<string>();
  private openUnitId: string | null = null;
  private spinnerColor?: string;

  constructor(
    private client: QueryClient,
    private dispatch: ToastsDispatch,
  ) {}

  setSpinnerColor(color: string): void {
    this.spinnerColor = color;
  }

  setOpenTelematicsUnitId = (unitId: string | null): void => {
    if (unitId === this.openUnitId) return;
    for (const command of this.active.values()) {
      if (command.unitId === this.openUnitId) this.showProgress(command);
      if (command.unitId === unitId) this.hideToast(command.id);
    }
    this.openUnitId = unitId;
    if (unitId) void this.readExecuting(unitId);
  };

  getPending = () => this.pending;

  subscribeToPending = (listener: () => void) => {
    this.pendingListeners.add(listener);
    return () => void this.pendingListeners.delete(listener);
  };

  endWait = (id: string): void => {
    if (this.pending.some((command) => command.id === id))
      this.setPending(this.pending.filter((command) => command.id !== id));
  };

  registerActiveCommand = (command: ActiveCommand): void => {
    if (this.isKnown(command.id)) return;
    this.active.set(command.id, { ...command, stopObserving: this.observeUntilEnded(command) });
    // The user may have left the remote control before the server accepted the command.
    if (command.unitId !== this.openUnitId) this.showProgress(command);
    this.setPending([...this.pending, command]);
    socket.on(getTelematicsCommandTopic(command.id), (message) => this.receive(command, message));
  };

  unRegisterActiveCommand = (id: string): void => {
    this.dispatch({ actionType: 'patch-by-id', id, isAutoDismissible: true });
    this.release(id);
    this.endWait(id);
  };

  /**
   * Follows commands that were sent before the app started or, while the remote control is open, from another
   * device. Skips position commands, because the app sends one itself at each start.
   */
  adopt(unitId: string, executing: ExecutingCommands = {}): void {
    const isFirst = !this.adoptedUnits.has(unitId);
    if (!isFirst && unitId !== this.openUnitId) return;
    this.adoptedUnits.add(unitId);
    for (const state of Object.values(executing)) {
      if (state?.result !== 'SENT' || state.command === TelematicsCommandsEnum.Position) continue;
      this.registerActiveCommand({ id: state.id, command: state.command, unitId });
    }
  }

  /** Stops following all commands and hides their toasts, because the user has signed out or changed. */
  stopAll(): void {
    for (const id of [...this.active.keys(), ...this.finished]) {
      this.release(id);
      this.hideToast(id);
    }
    this.finished.clear();
    this.setPending([]);
  }

  private setPending(pending: readonly ActiveCommand[]): void {
    this.pending = pending;
    this.pendingListeners.forEach((listener) => listener());
  }

  /** Stops the spinner of commands that have no result but are no longer in the list of executing commands. */
  private async readExecuting(unitId: string): Promise<void> {
    const known = this.pending.filter((command) => command.unitId === unitId);
    const options = getTelematicsExecutingCommandsQueryOptions(unitId);
    const executing = await this.client.fetchQuery(options).catch(() => undefined);
    if (!executing) return;
    known.filter(({ id, command }) => executing[command]?.id !== id).forEach(({ id }) => this.endWait(id));
    this.adopt(unitId, executing);
  }

  private receive(command: ActiveCommand, message?: Partial<TelematicsCommandState> | null): void {
    if (IS_DEV) aLogger.debug(`Changed command state (id: ${command.id})`, message);
    if (!message?.result) return;
    const { queryKey } = this.getOptions(command);
    const received = { command: command.command, ...message, result: message.result, id: command.id };
    const state = this.client.setQueryData(queryKey, received) ?? received;
    if (state.result === 'SENT') this.showProgress(command);
  }

  /** Polls for the result, because its WebSocket message may be lost, for example in the background. */
  private observeUntilEnded(command: ActiveCommand): () => void {
    const observer = new QueryObserver(this.client, {
      ...this.getOptions(command),
      refetchInterval: POLL_INTERVAL_MS,
      refetchOnWindowFocus: 'always',
    });
    return observer.subscribe(({ data, isError, isFetching, errorUpdateCount }) => {
      if (data && hasEnded(data)) this.finish(command, data);
      else if (errorUpdateCount >= MAX_FAILED_READS)
        this.finish(command, { ...command, result: 'TIMEOUT', status: 'TIMEOUT' });
      else if (isError && !isFetching) this.hideToast(command.id);
    });
  }

  private finish({ id, command, unitId }: ActiveCommand, { result, status }: TelematicsCommandState): void {
    aLogger.debug('[COMMAND_STATE]', { id, command, result, status });
    this.showToast(unitId, { id, command, result, status });
    this.release(id);
    this.finished.add(id);
    const isPosition = command === TelematicsCommandsEnum.Position;
    const changed = isPosition ? getTelematicsLocationQueryKey(unitId) : getTelematicsStateQueryKey(unitId);
    void refreshQueries(this.client, [changed]).then(() => this.endWait(id));
  }

  private release(id: string): void {
    socket.off(getTelematicsCommandTopic(id));
    this.active.get(id)?.stopObserving();
    this.active.delete(id);
  }

  private isKnown(id: string): boolean {
    return this.active.has(id) || this.finished.has(id);
  }

  private getOptions({ unitId, id }: ActiveCommand) {
    return getTelematicsCommandStateQueryOptions(unitId, id);
  }

  private showProgress({ id, command, unitId }: ActiveCommand): void {
    this.showToast(unitId, { id, command, result: 'SENT' });
  }

  private showToast(unitId: string, { id, ...state }: TelematicsCommandState): void {
    const toast = getCommandToast(state, this.spinnerColor);
    const message = nameUnitInText(this.client, unitId, toast.message);
    this.dispatch({ actionType: 'distinct-id-push', id, ...toast, message });
  }

  private hideToast(id: string): void {
    this.dispatch({ actionType: 'hide-by-id', id });
  }
}
