import type { GetCurrentPosition, RequestLocationPermission } from './types';

export const getCurrentPosition: GetCurrentPosition = () =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, accuracy } }) => resolve({ latitude, longitude, accuracy }),
      ({ message }) => reject(new Error(message)),
      { timeout: 15_000, maximumAge: 60_000 },
    ),
  );

// A browser asks when the position is first read, and answers only then.
export const requestLocationPermission: RequestLocationPermission = () =>
  getCurrentPosition().then(
    () => true,
    () => false,
  );
