import { Dimensions, Platform } from 'react-native';

/** In a wide browser window the app stands in a frame of this width, and is laid out for it. */
export const PHONE_FRAME_MAX_WIDTH = 480;

const appWindow = Dimensions.get('window');

// Read once: screens are laid out for the size at start. Device-independent pixels, like everything here.
export const screenWidth =
  Platform.OS === 'web' ? Math.min(appWindow.width, PHONE_FRAME_MAX_WIDTH) : appWindow.width;
export const screenHeight = appWindow.height;
/** With the system bars. */
export const entireScreenHeight = Platform.OS === 'web' ? screenHeight : Dimensions.get('screen').height;

/** Standard horizontal padding of a screen. */
export const layoutPadding = 16;
/** Width between two standard paddings. */
export const layoutWidth = screenWidth - 2 * layoutPadding;
export const qrCodeSize = layoutWidth - 32;

/** Makes any view fully round. */
export const cornerRadius = Math.round(screenWidth + screenHeight) / 2;
export const BORDER_RADIUS_ROUND = cornerRadius;

export const BOTTOM_SHEET_HANDLE_HEIGHT = 4;

/** A bar keeps its height, so its title grows only so far with the text size of the phone. */
export const MAX_TITLE_SCALE = 1.3;

/** Touch margins around small controls. */
export const UXTapZone = { top: 10, right: 10, bottom: 10, left: 10 };
export const UXTapZone8 = { top: 8, right: 8, bottom: 8, left: 8 };
/** For a control with a neighbour on its left. */
export const UXTapAvoidLeft = { top: 10, right: 10, bottom: 10, left: 0 };
