import type { QueryClient } from '@tanstack/react-query';

import { getLSClientInfoQueryOptions } from '@/features/cars/dealerSystem/queries';
import type { UserData } from '@/services/auth/authContext';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { getSessionSignal } from '@/services/auth/tokens/session';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

/**
 * Gives the identity profile the user's dealer-system id where it still lacks it. The flag is set
 * only when the id is seen in the profile, so that a lost answer is made good at the next start.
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
