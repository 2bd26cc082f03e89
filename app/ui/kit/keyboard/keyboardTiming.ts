import { Platform } from 'react-native';
import { Easing } from 'react-native-reanimated';

/** Since API level 30, Android reports every frame of the keyboard animation. */
export const IS_ANDROID_ELEVEN_OR_HIGHER = Platform.OS === 'android' && Number(Platform.Version) >= 30;

/** Imitates the keyboard animation on devices that do not report its frames. */
export const TELEGRAM_ANDROID_TIMING_CONFIG = {
  duration: 250,
  easing: Easing.bezier(0.19919472913616398, 0.010644531250000006, 0.27920937042459737, 0.91025390625),
};
