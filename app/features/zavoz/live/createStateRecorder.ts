import type { TelematicsStatus } from '@/api/telematics/unitRecords';

import type { TelematicsStates } from './LiveStates';
import { getTelematicsStateMap } from '../state/getTelematicsStateMap';

type StateLists = Map<string, readonly TelematicsStatus[] | undefined>;

/** Converts the state lists to maps. Reuses the previous map of a unit whose list has not changed. */
export function createStateRecorder(): (lists: StateLists) => TelematicsStates {
  let lastLists: StateLists = new Map();
  let record: TelematicsStates = {};

  return (lists) => {
    const isKnown = (unitId: string) => lastLists.has(unitId) && lastLists.get(unitId) === lists.get(unitId);
    if (lists.size !== lastLists.size || ![...lists.keys()].every(isKnown)) {
      record = Object.fromEntries(
        [...lists].map(([id, list]) => [
          id,
          isKnown(id) ? record[id] : getTelematicsStateMap(id, list, record[id]),
        ]),
      );
      lastLists = lists;
    }
    return record;
  };
}
