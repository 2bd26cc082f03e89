import { useCallback, useState } from 'react';

import { storage } from '@/services/storage/storage';

import { TELEMATICS_SENT_MAP_HISTORY } from '../telematicsKeys';
import { getIdFromFeature, type Place, readPlaces } from './places';

const MAX_SENT_PLACES = 10;

function readSentPlaces(): Place[] {
  try {
    return readPlaces(JSON.parse(storage.general.getString(TELEMATICS_SENT_MAP_HISTORY) ?? '[]'));
  } catch {
    return [];
  }
}

/** Places sent to a car from this device, the latest first. */
export function useSentPlaces() {
  const [sentPlaces, setSentPlaces] = useState(readSentPlaces);

  // Read the storage, not the state: several requests may end at the same time, or after the screen is closed.
  const addToHistory = useCallback((place: Place) => {
    const others = readSentPlaces().filter((other) => getIdFromFeature(other) !== getIdFromFeature(place));
    const places = [place, ...others].slice(0, MAX_SENT_PLACES);
    storage.general.set(TELEMATICS_SENT_MAP_HISTORY, JSON.stringify(places));
    setSentPlaces(places);
  }, []);

  const clearHistory = useCallback(() => {
    storage.general.delete(TELEMATICS_SENT_MAP_HISTORY);
    setSentPlaces([]);
  }, []);

  return { sentPlaces, addToHistory, clearHistory };
}
