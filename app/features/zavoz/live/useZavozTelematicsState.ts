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

/** The live state of a unit; empty while it is not known. */
export const useZavozTelematicsState = (unitId: string): TelematicsStateMap =>
  useLiveStates((states) => states[unitId] ?? unknownState);

/** Whether the unit has reported anything yet. */
export const useIsUnitKnown = (unitId: string) => useLiveStates((states) => !!states[unitId]?.size);

/** One value of it: the caller is not drawn again for the many reports that change only others. */
export const useZavozTelematicsValue = (unitId: string, code: string) =>
  useLiveStates((states) => states[unitId]?.get(code));
