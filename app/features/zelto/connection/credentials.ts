import { addMonths } from 'date-fns/addMonths';

import { getSessionSignal } from '@/services/auth/tokens/session';
import { ZeltoTelematicsAccountApi } from '@/services/backend/registry/telematics';
import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

import { ZELTO_TELEMATICS_TOKEN_EXPIRATION } from '../telematicsKeys';

/** The account and the token belong to the user, the task to one car. */
export interface ZeltoTelematicsCredentials {
  accountId: string;
  token: string;
  /** Issued when the access code is entered; proves it to the platform. */
  taskId: string | null;
  taskIdCreationDate: Date | null;
}

function isTokenValidForMonth(): boolean {
  const expiry = storage.general.getString(ZELTO_TELEMATICS_TOKEN_EXPIRATION);
  return !!expiry && new Date(expiry) > addMonths(new Date(), 1);
}

async function fetchAccountId(): Promise<string> {
  try {
    const { data } = await ZeltoTelematicsAccountApi.zeltoAccountControllerGetInfoTelematicsUser();
    return String(data.tUserId ?? '');
  } catch (failure) {
    aLogger.debugError(failure);
    return '';
  }
}

/**
 * Returns what the SDK needs for a car, from the storage or else from the service. Null for a user without a
 * telematics account, and after a sign-out. Rejects when the token request fails.
 */
export async function retrieveZeltoTelematicsCredentials(
  vin: string,
  renewsToken = false,
): Promise<ZeltoTelematicsCredentials | null> {
  const session = getSessionSignal();
  const stored = storage.zeltoTelematicsInfo.get();
  const accountId = stored.accountId || (await fetchAccountId());
  if (!accountId || session.aborted) return null;

  let token = stored.accountId && isTokenValidForMonth() ? stored.token : null;
  if (!token || renewsToken) {
    const { data } = await ZeltoTelematicsAccountApi.zeltoAccountControllerGetUserToken(
      token ? { token } : {},
    );
    if (session.aborted) return null;
    token = data.body?.userToken ?? null;
    if (data.body?.expireDate) storage.general.set(ZELTO_TELEMATICS_TOKEN_EXPIRATION, data.body.expireDate);
    aLogger.debug('Got new ZAV token');
  }
  if (!token) return null;

  if (token !== stored.token || accountId !== stored.accountId) {
    storage.zeltoTelematicsInfo.set(accountId, token);
    aLogger.info(
      'ZAV tokens are successfully stored',
      `Account id: ${stored.accountId || 'empty'} -> ${accountId}`,
    );
  }
  const { taskId, taskIdCreatedAt } = storage.getTelematicsTaskInfoByVIN(vin);
  return { accountId, token, taskId, taskIdCreationDate: taskIdCreatedAt ? new Date(taskIdCreatedAt) : null };
}
