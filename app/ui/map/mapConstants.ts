import { CENTRE_ANCHOR, DEFAULT_CAMERA } from '@/platform/maps/mapDefaults';

/** The camera of a map that has no point of its own yet. */
export const DEFAULT_MAP_CENTER_POINT = DEFAULT_CAMERA;

/** Of the sheets over maps. The dialogs' constant of this name is the thickness of the bar alone. */
export const BOTTOM_SHEET_HANDLE_HEIGHT = 24;

/** A pin stands on its point. */
export const CHOSEN_MARKER_ANCHOR = { x: 0.5, y: 1 };
export const DEFAULT_MARKER_ANCHOR = CENTRE_ANCHOR;
