import type { TelematicsStateMap } from '../state/getTelematicsStateMap';

/** Keys are unit ids. */
export type TelematicsStates = Partial<Record<string, TelematicsStateMap>>;

/** A store for `useSyncExternalStore`. A context value would re-render all consumers for each message. */
export class LiveStates {
  private states: TelematicsStates = {};
  private readonly listeners = new Set<() => void>();

  readonly get = () => this.states;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  set(states: TelematicsStates): void {
    this.states = states;
    this.listeners.forEach((listener) => listener());
  }
}
