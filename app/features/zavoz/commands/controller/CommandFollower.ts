import type { QueryClient } from '@tanstack/react-query';

import type { TelematicsCommandState } from '@/api/telematics/unitRecords';
import { IS_DEV } from '@/services/constants/flags';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { socket } from '@/services/realtime/socket';
import type { ToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { getTelematicsCommandTopic } from '../../live/topics';
import { getTelematicsLocationQueryKey, getTelematicsStateQueryKey } from '../../queries';
import {
  type ExecutingCommands,
  getTelematicsCommandStateQueryOptions,
  getTelematicsExecutingCommandsQueryOptions,
  hasEnded,
} from '../queries';
import { TelematicsCommandsEnum } from '../TelematicsCommandsEnum';
import { getCommandToast } from './getCommandToast';
import type { ActiveCommand, CommandsController } from './useZavozTelematicsCommandsController';

/** Follows commands to their end, over the gateway and by reading, with one toast for each. */
export class CommandFollower implements CommandsController {
  private active = new Map<string, ActiveCommand>();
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
    this.active.set(command.id, command);
    // Its screen can have been left before the service had accepted it.
    if (command.unitId !== this.openUnitId) this.showProgress(command);
    this.setPending([...this.pending, command]);
    socket.on(getTelematicsCommandTopic(command.id), (message) => this.receive(command, message));
    // The result may have been pushed before anybody listened.
    void this.read(command);
  };

  unRegisterActiveCommand = (id: string): void => {
    this.dispatch({ actionType: 'patch-by-id', id, isAutoDismissible: true });
    this.release(id);
    this.endWait(id);
  };

  /**
   * Takes over what a unit was told before this run of the app and, while its screen is open, what it is told from
   * elsewhere. A position is left out: the app itself asks for one at every start.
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

  /** For after a time in which the gateway was not heard. */
  catchUp = (): void => {
    this.active.forEach(async (command) => {
      // The answer to a read that is under way may be older than what was missed.
      if (this.client.isFetching({ queryKey: this.getOptions(command).queryKey })) await this.read(command);
      if (this.active.has(command.id)) await this.read(command);
    });
  };

  /** Leaves nothing of the user's commands to the next one. */
  forgetAll(): void {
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

  /** A command that has no result, and that the unit no longer knows of, keeps no button waiting. */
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
    if (hasEnded(state)) this.finish(command, state);
    else if (state.result === 'SENT') this.showProgress(command);
  }

  private async read(command: ActiveCommand): Promise<void> {
    try {
      const state = await this.client.fetchQuery(this.getOptions(command));
      if (this.active.has(command.id) && hasEnded(state)) this.finish(command, state);
    } catch (failure) {
      if (!this.active.has(command.id)) return;
      aLogger.debugError(failure);
      this.hideToast(command.id);
    }
  }

  private finish({ id, command, unitId }: ActiveCommand, { result, status }: TelematicsCommandState): void {
    aLogger.debug('[COMMAND_STATE]', { id, command, result, status });
    this.showToast({ id, command, result, status });
    this.release(id);
    this.finished.add(id);
    const isPosition = command === TelematicsCommandsEnum.Position;
    const changed = isPosition ? getTelematicsLocationQueryKey(unitId) : getTelematicsStateQueryKey(unitId);
    void refreshQueries(this.client, [changed]).then(() => this.endWait(id));
  }

  private release(id: string): void {
    socket.off(getTelematicsCommandTopic(id));
    this.active.delete(id);
  }

  private isKnown(id: string): boolean {
    return this.active.has(id) || this.finished.has(id);
  }

  private getOptions({ unitId, id }: ActiveCommand) {
    return getTelematicsCommandStateQueryOptions(unitId, id);
  }

  private showProgress({ id, command }: ActiveCommand): void {
    this.showToast({ id, command, result: 'SENT' });
  }

  private showToast({ id, ...state }: TelematicsCommandState): void {
    this.dispatch({ actionType: 'distinct-id-push', id, ...getCommandToast(state, this.spinnerColor) });
  }

  private hideToast(id: string): void {
    this.dispatch({ actionType: 'hide-by-id', id });
  }
}
