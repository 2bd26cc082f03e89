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

/** The places that have been sent to a car from this device, the latest first. */
export function useSentPlaces() {
  const [sentPlaces, setSentPlaces] = useState(readSentPlaces);

  // From the store, not from the state: a send may end after another one, or after the screen.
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
