/** Screens pass ids in the backend's type; links pass strings. */
export type RouteId = string | number;
