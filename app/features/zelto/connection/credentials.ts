import { addMonths } from 'date-fns/addMonths';

import { getSessionSignal } from '@/services/auth/tokens/session';
import { ZeltoTelematicsAccountApi } from '@/services/backend/registry/telematics';
import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

import { ZELTO_TELEMATICS_TOKEN_EXPIRATION } from '../telematicsKeys';

/** Account and token belong to the user, the task to one car. */
export interface ZeltoTelematicsCredentials {
  accountId: string;
  token: string;
  /** Proves a recent entry of the access code. */
  taskId: string | null;
  taskIdCreationDate: Date | null;
}

function lastsAnotherMonth(): boolean {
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
 * What the SDK needs for a car: from the stores, and from the service what they lack. None for a user without a
 * telematics account, and for one who has signed out meanwhile. Fails when the request for a token does.
 */
export async function retrieveZeltoTelematicsCredentials(
  vin: string,
  renewsToken = false,
): Promise<ZeltoTelematicsCredentials | null> {
  const session = getSessionSignal();
  const stored = storage.zeltoTelematicsInfo.get();
  const accountId = stored.accountId || (await fetchAccountId());
  if (!accountId || session.aborted) return null;

  let token = stored.accountId && lastsAnotherMonth() ? stored.token : null;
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
