import type { QueryClient } from '@tanstack/react-query';

import type { MapPoint } from '@/platform/maps/types';

import { getZeltoTelematicsLocationQueryOptions } from './queries';
import type { ZeltoTelematicsInfoContextValue } from '../connection/useZeltoTelematicsInfo';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';

/** Reads the active car's position at the user's wish, into the cache as well. Fails while it is not known. */
export async function locateCar(
  client: QueryClient,
  info: ZeltoTelematicsInfoContextValue,
): Promise<MapPoint> {
  void logZAVEventToTSP(info.activeVIN, ZeltoCommandCodeEnum.VehicleLocationFromMap);
  const fix = await client.fetchQuery(getZeltoTelematicsLocationQueryOptions(info));
  if (!fix) throw new Error('No location has been got', { cause: 'noPosition' });
  return fix.point;
}
