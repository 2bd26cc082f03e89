import { createContext, useContext } from 'react';

import type { TelematicsStateMap } from '../state/getTelematicsStateMap';

/** By unit id. */
export type TelematicsStates = Partial<Record<string, TelematicsStateMap>>;

export const ZavozTelematicsStateContext = createContext<TelematicsStates>({});

const unknownState: TelematicsStateMap = new Map();

export const useZavozTelematicsStates = () => useContext(ZavozTelematicsStateContext);

/** The live state of a unit; empty while it is not known. */
export const useZavozTelematicsState = (unitId: string): TelematicsStateMap =>
  useZavozTelematicsStates()[unitId] ?? unknownState;
