export interface Position {
  latitude: number;
  longitude: number;
  /** Radius in metres; null when unknown. */
  accuracy: number | null;
}

/** Asks the owner where the system still lets the app ask. Never rejects. */
export type RequestLocationPermission = () => Promise<boolean>;

/** The device's present position. Rejects without permission, without a fix and after 15 s. */
export type GetCurrentPosition = () => Promise<Position>;
