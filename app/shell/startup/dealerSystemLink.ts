import type { QueryClient } from '@tanstack/react-query';

import { getLSClientInfoQueryOptions } from '@/features/cars/dealerSystem/queries';
import type { UserData } from '@/services/auth/authContext';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { getSessionSignal } from '@/services/auth/tokens/session';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

/**
 * Adds the user's dealer-system id to the identity profile if it is missing. The flag is set only after the id was
 * read from the profile, so that a failed update is repeated at the next start.
 */
export async function linkDealerSystemId(client: QueryClient, userData?: UserData): Promise<void> {
  if (!userData?.ext?.ls || storage.general.getBoolean(GeneralStorageKeysEnum.HAS_LS_ID)) return;
  const session = getSessionSignal();
  const { data: profile } = await IDPClientApi.getProfileInfo();
  if (session.aborted) return;
  if (profile?.lsId) {
    storage.general.set(GeneralStorageKeysEnum.HAS_LS_ID, true);
    return;
  }
  const info = await client.fetchQuery(getLSClientInfoQueryOptions());
  if (info?.ClientId) await IDPClientApi.setLSId(String(info.ClientId));
}
