export interface Place {
  latitude: number;
  longitude: number;
  /** Most map apps show it at the point. */
  title?: string;
  /** Start of the route. Without it, the device's position. */
  start?: { latitude: number; longitude: number };
}

/** Opens a map app with a route by car. Rejects if there is no map app. */
export type OpenInMapApp = (place: Place) => Promise<void>;
