export interface Place {
  latitude: number;
  longitude: number;
  /** Shown at the point by most map apps. */
  title?: string;
  /** Where the way begins; the map app takes the device's position when absent. */
  start?: { latitude: number; longitude: number };
}

/** Hands the place to an outside map app, for the way there by car; rejects when there is none. */
export type OpenInMapApp = (place: Place) => Promise<void>;
