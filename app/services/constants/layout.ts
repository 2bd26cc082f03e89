import { Dimensions, Platform } from 'react-native';

/** In a wide browser window the app has this width. */
export const PHONE_FRAME_MAX_WIDTH = 480;

const appWindow = Dimensions.get('window');

// Read only once: screens use the size at the start of the app. All sizes are in density-independent pixels.
export const screenWidth =
  Platform.OS === 'web' ? Math.min(appWindow.width, PHONE_FRAME_MAX_WIDTH) : appWindow.width;
export const screenHeight = appWindow.height;
/** Including the system bars. */
export const entireScreenHeight = Platform.OS === 'web' ? screenHeight : Dimensions.get('screen').height;

export const layoutPadding = 16;
/** Width of a screen without its padding. */
export const layoutWidth = screenWidth - 2 * layoutPadding;
export const qrCodeSize = layoutWidth - 32;

/** Large enough to make any view completely round. */
export const cornerRadius = Math.round(screenWidth + screenHeight) / 2;
export const BORDER_RADIUS_ROUND = cornerRadius;

export const BOTTOM_SHEET_HANDLE_HEIGHT = 4;

/** Limits the text size of titles, because the height of a bar is fixed. */
export const MAX_TITLE_SCALE = 1.3;

/** `hitSlop` for small controls. */
export const UXTapZone = { top: 10, right: 10, bottom: 10, left: 10 };
export const UXTapZone8 = { top: 8, right: 8, bottom: 8, left: 8 };
/** For a control with another one on its left. */
export const UXTapAvoidLeft = { top: 10, right: 10, bottom: 10, left: 0 };
