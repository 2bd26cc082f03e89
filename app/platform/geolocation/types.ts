export interface Position {
  latitude: number;
  longitude: number;
  /** Radius in metres. Null if unknown. */
  accuracy: number | null;
}

/** Shows a prompt only if the system still allows it. Never rejects. */
export type RequestLocationPermission = () => Promise<boolean>;

/** Rejects without permission, without a position, and after 15 s. */
export type GetCurrentPosition = () => Promise<Position>;
