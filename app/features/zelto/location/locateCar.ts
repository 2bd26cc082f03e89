import type { QueryClient } from '@tanstack/react-query';

import type { MapPoint } from '@/platform/maps/types';

import { getZeltoTelematicsLocationQueryOptions } from './queries';
import type { ZeltoTelematicsInfoContextValue } from '../connection/useZeltoTelematicsInfo';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';

/** Reads and caches the active car's position on a user's request. Rejects if the position is unknown. */
export async function locateCar(
  client: QueryClient,
  info: ZeltoTelematicsInfoContextValue,
): Promise<MapPoint> {
  void logZAVEventToTSP(info.activeVIN, ZeltoCommandCodeEnum.VehicleLocationFromMap);
  const position = await client.fetchQuery(getZeltoTelematicsLocationQueryOptions(info));
  if (!position) throw new Error('No location has been got', { cause: 'noPosition' });
  return position.point;
}
