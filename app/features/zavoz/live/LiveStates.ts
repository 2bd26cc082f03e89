import type { TelematicsStateMap } from '../state/getTelematicsStateMap';

/** By unit id. */
export type TelematicsStates = Partial<Record<string, TelematicsStateMap>>;

/** Hands the states to their readers. As the value of a context, each report would draw all of them again. */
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
