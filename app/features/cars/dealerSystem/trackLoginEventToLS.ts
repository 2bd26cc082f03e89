import { GarageApi } from '@/services/backend/registry/garage';
import { isProdMode } from '@/services/constants/flags';
import { aLogger } from '@/services/logger/aLogger';

const OPENED_APP = 3;

/** Tells the dealer system that its client has opened the app. Never fails. */
export async function trackLoginEventToLS(): Promise<void> {
  try {
    await GarageApi.v1TrackClientAccessPut(OPENED_APP);
  } catch (cause) {
    if (isProdMode) aLogger.warn(new Error('Error on notifying LS about accessing', { cause }));
  }
}
