import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { deletePersonalFiles } from '@/services/storage/personalFiles';
import { storage } from '@/services/storage/storage';

import { userLeftListeners } from '../sessionListeners';

/**
 * Deletes the user's data from the device, except the tokens. Everything except the files is deleted synchronously.
 * Keeps the flag of the telematics introduction, which is not shown twice.
 */
export function clearUserData(): void {
  userLeftListeners.notify();
  deletePersonalFiles().catch((failure: unknown) => aLogger.warn(failure));

  const { general } = storage;
  const isIntroductionFinished = general.getBoolean(GeneralStorageKeysEnum.ZAV_ONBOARDING_FINISHED);
  general.clearAll();
  if (isIntroductionFinished) general.set(GeneralStorageKeysEnum.ZAV_ONBOARDING_FINISHED, true);
  storage.pincode.clear();
  storage.zeltoTelematicsInfo.clear();
  storage.clearTelematicsTasksInfo();
}
