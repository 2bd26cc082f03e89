import { GarageApi } from '@/services/backend/registry/garage';
import { isProdMode } from '@/services/constants/flags';
import { aLogger } from '@/services/logger/aLogger';

const APP_OPENED_CODE = 3;

/** Reports to the dealer system that the user has opened the app. Never rejects. */
export async function trackLoginEventToLS(): Promise<void> {
  try {
    await GarageApi.v1TrackClientAccessPut(APP_OPENED_CODE);
  } catch (cause) {
    if (isProdMode) aLogger.warn(new Error('Error on notifying LS about accessing', { cause }));
  }
}
