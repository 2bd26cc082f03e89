import type { EFbodyListStateEnum } from '@/api/telematics/enumerations';
import type { EFbodyList } from '@/api/telematics/zeltoGeofenceRecords';
import { ZeltoTelematicsElectronicFenceApi as Api } from '@/services/backend/registry/telematics';
import { aLogger } from '@/services/logger/aLogger';

import { getZonesOfPage, readZones } from './queries';
import type { NewZone } from './zoneForm';
import { requireSuccess } from '../connection/requireSuccess';

const LIST_IS_FULL_CODE = 'A00352';
/** More than a car can have. */
const ALL_ZONES = 100;

const insertZone = async (vin: string, zone: NewZone) =>
  requireSuccess(
    await Api.zeltoElectronicFenceControllerInsert({ ...zone, vin }),
    'Error on zone control creation',
  );

export const deleteZone = async (vin: string, id: number) =>
  requireSuccess(await Api.zeltoElectronicFenceControllerDelete({ vin, id }), 'Error on zone deletion');

export const changeZoneState = async (vin: string, id: number, state: EFbodyListStateEnum) =>
  requireSuccess(
    await Api.zeltoElectronicFenceControllerStateChange({ state, vin, id }),
    'Error on zone state change',
  );

const listZones = async (vin: string) => getZonesOfPage(await readZones(vin, 1, ALL_ZONES));

/** Gives the zone under the new id that it gets, or nothing where that cannot be learnt. */
async function putBack(vin: string, former: EFbodyList, knownIds: number[]): Promise<EFbodyList | undefined> {
  const { name, radius, alarmType, fenceType, leftLat, leftLon, rightLat, rightLon, state } = former;
  try {
    await insertZone(vin, { name, radius, alarmType, fenceType, leftLat, leftLon, rightLat, rightLon });
    const restored = (await listZones(vin)).find((zone) => zone.name === name && !knownIds.includes(zone.id));
    if (restored && restored.state !== state)
      await changeZoneState(vin, restored.id, state).catch(aLogger.debugError);
    return restored && { ...restored, state };
  } catch (failure) {
    aLogger.debugError(failure);
    return undefined;
  }
}

interface Replacement {
  former?: EFbodyList;
  /** A save that failed had deleted the former zone: the next attempt has this one to replace, or none. */
  onFormerChange: (former: EFbodyList | undefined) => void;
}

/**
 * The platform cannot change a zone, so a new one takes its place. The former one goes first only where the
 * list has no room for both. Tells whether it has stayed beside the new one.
 */
export async function saveZone(
  vin: string,
  zone: NewZone,
  { former, onFormerChange }: Replacement,
): Promise<{ hasFormerStayed: boolean }> {
  try {
    await insertZone(vin, zone);
  } catch (failure) {
    if (!former || (failure as Error).cause !== LIST_IS_FULL_CODE) throw failure;
    const knownIds = (await listZones(vin)).map(({ id }) => id);
    await deleteZone(vin, former.id);
    await insertZone(vin, zone).catch(async (secondFailure: unknown) => {
      onFormerChange(await putBack(vin, former, knownIds));
      throw secondFailure;
    });
    return { hasFormerStayed: false };
  }

  try {
    if (former) await deleteZone(vin, former.id);
    return { hasFormerStayed: false };
  } catch (failure) {
    aLogger.debugError(failure);
    return { hasFormerStayed: true };
  }
}
