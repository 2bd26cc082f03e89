import type { EFbodyListStateEnum } from '@/api/telematics/enumerations';
import type { EFbodyList } from '@/api/telematics/zeltoGeofenceRecords';
import { ZeltoTelematicsElectronicFenceApi as Api } from '@/services/backend/registry/telematics';
import { aLogger } from '@/services/logger/aLogger';
import { makeOnce } from '@/services/query/makeOnce';

import { getZonesOfPage, readZones } from './queries';
import type { NewZone } from './zoneForm';
import { requireSuccess } from '../connection/requireSuccess';

const LIST_IS_FULL_CODE = 'A00352';
/** Page size: more zones than a car can have. */
const ALL_ZONES = 100;

const insertZone = async (vin: string, zone: NewZone) =>
  requireSuccess(
    await makeOnce(() => Api.zeltoElectronicFenceControllerInsert({ ...zone, vin })),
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

/** Restores a deleted zone. Returns it with its new id, or undefined if that is unknown. */
async function restoreZone(
  vin: string,
  previous: EFbodyList,
  existingIds: number[],
): Promise<EFbodyList | undefined> {
  const { name, radius, alarmType, fenceType, leftLat, leftLon, rightLat, rightLon, state } = previous;
  try {
    await insertZone(vin, { name, radius, alarmType, fenceType, leftLat, leftLon, rightLat, rightLon });
    const restored = (await listZones(vin)).find(
      (zone) => zone.name === name && !existingIds.includes(zone.id),
    );
    if (restored && restored.state !== state)
      await changeZoneState(vin, restored.id, state).catch(aLogger.debugError);
    return restored && { ...restored, state };
  } catch (failure) {
    aLogger.debugError(failure);
    return undefined;
  }
}

interface Replacement {
  previous?: EFbodyList;
  /** Called after a failed save that deleted the previous zone, with its restored copy, if any. */
  onPreviousChange: (previous: EFbodyList | undefined) => void;
}

/**
 * The platform cannot update a zone, so a new one replaces it. The previous one is deleted last, or first if the list
 * is full. `hasPreviousRemained` is true if deleting it failed.
 */
export async function saveZone(
  vin: string,
  zone: NewZone,
  { previous, onPreviousChange }: Replacement,
): Promise<{ hasPreviousRemained: boolean }> {
  try {
    await insertZone(vin, zone);
  } catch (failure) {
    if (!previous || (failure as Error).cause !== LIST_IS_FULL_CODE) throw failure;
    const existingIds = (await listZones(vin)).map(({ id }) => id);
    await deleteZone(vin, previous.id);
    await insertZone(vin, zone).catch(async (secondFailure: unknown) => {
      onPreviousChange(await restoreZone(vin, previous, existingIds));
      throw secondFailure;
    });
    return { hasPreviousRemained: false };
  }

  try {
    if (previous) await deleteZone(vin, previous.id);
    return { hasPreviousRemained: false };
  } catch (failure) {
    aLogger.debugError(failure);
    return { hasPreviousRemained: true };
  }
}
