/*
 * Chooses the background pictures of the effects theme: a light or a dark pair for Neon, and
 * undefined for other values, which `getAppTheme` takes as the sign to leave out its effect
 * fields.
 */
import type { ImageSourcePropType } from 'react-native';

import { EffectsThemeConfigEnum } from './themeConfig';

/** The pictures' width and height, to scale them to the screen. */
export const EFFECTS_IMAGE_ASPECT = { long: [500, 3500], short: [500, 1300] } as const;

/**
 * The order matters, because `getAppTheme` reads the pair by index.
 */
type LongAndShort = readonly [ImageSourcePropType, ImageSourcePropType];

const lightImages: LongAndShort = [
  require('@/assets/images/neon/bg_neon_light_long.webp'),
  require('@/assets/images/neon/bg_neon_light_short.webp'),
];
const darkImages: LongAndShort = [
  require('@/assets/images/neon/bg_neon_dark_long.webp'),
  require('@/assets/images/neon/bg_neon_dark_short.webp'),
];

export function getEffectsBackgroundImage(isLight: boolean, effectsTheme: EffectsThemeConfigEnum) {
  if (effectsTheme !== EffectsThemeConfigEnum.Neon) return undefined;
  return isLight ? lightImages : darkImages;
}
