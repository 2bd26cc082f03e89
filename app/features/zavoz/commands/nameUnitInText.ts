import type { QueryClient } from '@tanstack/react-query';

import type { TelematicsProfile } from '@/api/telematics/unitRecords';
import { nameCarInText } from '@/features/cars/nameCarInText';

import { getTelematicsProfilesQueryKey } from '../queries';

/** Adds the car's name to the text if the user has several cars. */
export function nameUnitInText(client: QueryClient, unitId: string, text: string): string {
  const units = client.getQueryData<TelematicsProfile[]>(getTelematicsProfilesQueryKey());
  return nameCarInText(client, units?.find(({ id }) => id === unitId)?.vin, text);
}
