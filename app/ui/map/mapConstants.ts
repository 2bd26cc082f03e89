import { CENTRE_ANCHOR, DEFAULT_CAMERA } from '@/platform/maps/mapDefaults';

/** Used until the map has a point of its own. */
export const DEFAULT_MAP_CENTER_POINT = DEFAULT_CAMERA;

/** For sheets over maps. The constant of the same name for dialogs is only the thickness of the handle. */
export const BOTTOM_SHEET_HANDLE_HEIGHT = 24;

/** The tip of the pin is on the point. */
export const CHOSEN_MARKER_ANCHOR = { x: 0.5, y: 1 };
export const DEFAULT_MARKER_ANCHOR = CENTRE_ANCHOR;
