/*
 * Asks for the location permission and reads the position. A recent known position is preferred,
 * because it is available at once.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

import { withTimeout } from '../withTimeout';
import type { GetCurrentPosition, RequestLocationPermission } from './types';

const POSITION_TIMEOUT_MS = 15_000;
const MAX_AGE_MS = 60_000;

export const requestLocationPermission: RequestLocationPermission = async () => {
  try {
    return (await requestForegroundPermissionsAsync()).granted;
  } catch {
    // A failed request counts as a refusal, so the promise never rejects.
    return false;
  }
};

/**
 * A last position 40 s old is returned directly. One 90 s old exceeds `MAX_AGE_MS`, so a new one
 * is measured.
 */
export const getCurrentPosition: GetCurrentPosition = async () => {
  // Timeout: indoors the first position can take long, and the SDK has no timeout.
  const found =
    (await getLastKnownPositionAsync({ maxAge: MAX_AGE_MS })) ??
    (await withTimeout(
      getCurrentPositionAsync({ accuracy: Accuracy.Balanced }),
      POSITION_TIMEOUT_MS,
      'The positioning',
    ));
  const { latitude, longitude, accuracy } = found.coords;
  return { latitude, longitude, accuracy };
};
