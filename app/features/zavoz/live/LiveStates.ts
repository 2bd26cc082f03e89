import type { TelematicsStateMap } from '../state/getTelematicsStateMap';

/** Keys are unit ids. */
export type TelematicsStates = Partial<Record<string, TelematicsStateMap>>;

/** A store for `useSyncExternalStore`. With the states as a context value, each message would re-render all consumers. */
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
