import { FontEnum } from './fonts';

/** The fonts that `expo-font` loads at start. */
export const fontFiles: Record<FontEnum, number> = {
  [FontEnum.Light]: require('@/assets/fonts/ALText-Light.ttf'),
  [FontEnum.Regular]: require('@/assets/fonts/ALText-Regular.ttf'),
  [FontEnum.SemiBold]: require('@/assets/fonts/ALText-SemiBold.ttf'),
  [FontEnum.Bold]: require('@/assets/fonts/ALText-Bold.ttf'),
  [FontEnum.Icon]: require('@/assets/fonts/icomoon.ttf'),
};
