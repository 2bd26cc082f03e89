import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

import { withTimeout } from '../withTimeout';
import type { GetCurrentPosition, RequestLocationPermission } from './types';

const FIX_LIMIT = 15_000;
const USABLE_AGE = 60_000;

export const requestLocationPermission: RequestLocationPermission = async () => {
  try {
    return (await requestForegroundPermissionsAsync()).granted;
  } catch {
    return false;
  }
};

export const getCurrentPosition: GetCurrentPosition = async () => {
  // A first fix can take long indoors, and the SDK sets no limit of its own.
  const found =
    (await getLastKnownPositionAsync({ maxAge: USABLE_AGE })) ??
    (await withTimeout(
      getCurrentPositionAsync({ accuracy: Accuracy.Balanced }),
      FIX_LIMIT,
      'The positioning',
    ));
  const { latitude, longitude, accuracy } = found.coords;
  return { latitude, longitude, accuracy };
};
