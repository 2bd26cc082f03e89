import type { QueryClient } from '@tanstack/react-query';

import type { MapPoint } from '@/platform/maps/types';
import type { ZAVCommandResult } from '@/platform/telematicsSdk/types';

import { getZeltoTelematicsLocationQueryOptions } from './queries';
import type { ZeltoTelematicsInfoContextValue } from '../connection/useZeltoTelematicsInfo';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';

/** A car without a fix reports 0. */
export function getCarPoint(reply: ZAVCommandResult | undefined): MapPoint | undefined {
  const { lat, lon } = reply?.vehicleState ?? {};
  return lat && lon ? { lat, lon } : undefined;
}

/** Reads the active car's position at the user's wish, into the cache as well. Fails while it is not known. */
export async function locateCar(
  client: QueryClient,
  info: ZeltoTelematicsInfoContextValue,
): Promise<MapPoint> {
  void logZAVEventToTSP(info.activeVIN, ZeltoCommandCodeEnum.VehicleLocationFromMap);
  const point = getCarPoint(await client.fetchQuery(getZeltoTelematicsLocationQueryOptions(info)));
  if (!point) throw new Error('No location has been got', { cause: 'noPosition' });
  return point;
}
