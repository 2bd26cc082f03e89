/*
 * Turns a list of status records into a map from code to value, and in development logs what
 * differs from the previous map.
 */
import type { TelematicsStatus } from '@/api/telematics/unitRecords';
import { IS_DEV } from '@/services/constants/flags';
import { aLogger } from '@/services/logger/aLogger';

/** Keys are `TelematicsStateEnum`. A missing or null value is unknown. */
export type TelematicsStateMap = ReadonlyMap<string, TelematicsStatus['value']>;

function logChanges(
  prefix: string | undefined,
  list: readonly TelematicsStatus[],
  previous?: TelematicsStateMap,
) {
  const title = `${prefix ? `[${prefix}] ` : ''}TELEMATICS STATE:`;
  for (const { code, value } of list) {
    const old = previous?.get(code);
    // A code without a previous value is logged as INIT. A stored null counts as a value, so null
    // followed by 5 is logged as CHANGED. Codes that dropped out of the new list are not logged.
    if (old === value) continue;
    aLogger.debug(
      old === undefined
        ? `${title} INIT ${code} - ${value}`
        : `${title} CHANGED ${code} - PREV: ${old} - NEW: ${value}`,
    );
  }
}

export function getTelematicsStateMap(
  logPrefix: string | undefined,
  list: readonly TelematicsStatus[] = [],
  previous?: TelematicsStateMap,
): TelematicsStateMap {
  if (IS_DEV) logChanges(logPrefix, list, previous);
  // Builds a new map on each call. If a code occurs twice, the last record wins, and codes found
  // only in `previous` are not carried over.
  return new Map(list.map(({ code, value }) => [code, value]));
}
