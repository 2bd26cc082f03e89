import { useQuery } from '@tanstack/react-query';

import type { ZeltoReply } from '@/api/telematics/zeltoAccountRecords';
import type { ZeltoShareableFeature, ZeltoSharedAccess } from '@/api/telematics/zeltoSharingRecords';
import type { IdentityUser } from '@/services/auth/identity/identityTypes';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList } from '@/services/query/responses';

import { requireSuccess } from '../connection/requireSuccess';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';

/** The key of the shared accesses, and the prefix of the key of the shareable features. */
export const getZeltoTelematicsSharedQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'share-access'] as const;

/** The platform omits empty lists. An error response has no list either, so check its code first. */
const readBodyList = <Item>(response: { data: ZeltoReply<Item[]> }) =>
  readList({ ...response, data: requireSuccess(response, 'Error on reading shared access') ?? [] });

export function useZeltoTelematicsSharedAccessQuery(options?: QueryOverrides<ZeltoSharedAccess[]>) {
  const { activeVIN } = useZeltoTelematicsInfo();
  return useQuery({
    queryKey: getZeltoTelematicsSharedQueryKey(activeVIN),
    queryFn: async () =>
      readBodyList(
        await ZeltoTelematicsVehicleApi.zeltoVehicleControllerGetVehicleAuthority(activeVIN ?? ''),
      ),
    enabled: !!activeVIN,
    ...options,
  });
}

export function useShareAccessFeaturesQuery(options?: QueryOverrides<ZeltoShareableFeature[]>) {
  const { activeVIN } = useZeltoTelematicsInfo();
  return useQuery({
    queryKey: [...getZeltoTelematicsSharedQueryKey(activeVIN), 'features'],
    queryFn: async () =>
      readBodyList(
        await ZeltoTelematicsVehicleApi.zeltoVehicleControllerGetRemoteControlItems(activeVIN ?? ''),
      ),
    enabled: !!activeVIN,
    ...options,
  });
}

/** Finds the users for the phone numbers in the record's values. */
export const useIdpUsersByPhonesQuery = (
  phones: Record<string, string>,
  options?: QueryOverrides<IdentityUser[]>,
) =>
  useQuery({
    queryKey: ['idp', 'users', phones],
    queryFn: async () => readList(await IDPClientApi.getUserListByPhones({ phones: Object.values(phones) })),
    ...options,
  });
