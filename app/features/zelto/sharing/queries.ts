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

/** Of the granted accesses, and the root of the functions that can be shared. */
export const getZeltoTelematicsSharedQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'share-access'] as const;

/** The platform leaves an empty list out of its envelope; a refusal must not pass for one. */
const readBodyList = <Item>(answer: { data: ZeltoReply<Item[]> }) =>
  readList({ ...answer, data: requireSuccess(answer, 'Error on reading shared access') ?? [] });

/** Who else may control the active car. */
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

/** The remote functions of the active car that can be shared. */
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

/** The people behind the record's values. */
export const useIdpUsersByPhonesQuery = (
  phones: Record<string, string>,
  options?: QueryOverrides<IdentityUser[]>,
) =>
  useQuery({
    queryKey: ['idp', 'users', phones],
    queryFn: async () => readList(await IDPClientApi.getUserListByPhones({ phones: Object.values(phones) })),
    ...options,
  });
