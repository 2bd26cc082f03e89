/** Screens pass ids as the backend gives them; a link carries them as text. */
export type RouteId = string | number;
