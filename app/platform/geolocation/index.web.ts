/*
 * Both functions rest on one browser call: asking for permission reads a position and discards it,
 * so a timeout also counts as a refusal.
 */
import type { GetCurrentPosition, RequestLocationPermission } from './types';

/**
 * The browser's error is no `Error` instance, so its message is wrapped in one.
 */
export const getCurrentPosition: GetCurrentPosition = () =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, accuracy } }) => resolve({ latitude, longitude, accuracy }),
      ({ message }) => reject(new Error(message)),
      { timeout: 15_000, maximumAge: 60_000 },
    ),
  );

// Browsers ask for permission only when the position is read.
export const requestLocationPermission: RequestLocationPermission = () =>
  getCurrentPosition().then(
    () => true,
    () => false,
  );
