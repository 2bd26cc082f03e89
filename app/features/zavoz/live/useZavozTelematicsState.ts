import { createContext, useContext, useSyncExternalStore } from 'react';

import { LiveStates, type TelematicsStates } from './LiveStates';
import type { TelematicsStateMap } from '../state/getTelematicsStateMap';

export const ZavozTelematicsStateContext = createContext(new LiveStates());

const unknownState: TelematicsStateMap = new Map();

function useLiveStates<Part>(select: (states: TelematicsStates) => Part): Part {
  const live = useContext(ZavozTelematicsStateContext);
  return useSyncExternalStore(live.subscribe, () => select(live.get()));
}

export const useZavozTelematicsStates = () => useLiveStates((states) => states);

/** Empty while the state of the unit is unknown. */
export const useZavozTelematicsState = (unitId: string): TelematicsStateMap =>
  useLiveStates((states) => states[unitId] ?? unknownState);

/** False while no state of the unit is known. */
export const useIsUnitKnown = (unitId: string) => useLiveStates((states) => !!states[unitId]?.size);

/** Re-renders only when this value changes, not for each status message. */
export const useZavozTelematicsValue = (unitId: string, code: string) =>
  useLiveStates((states) => states[unitId]?.get(code));
