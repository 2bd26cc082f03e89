import { FontEnum } from './fonts';

/** What `expo-font` loads at start: family name to file. */
export const fontFiles: Record<FontEnum, number> = {
  [FontEnum.Light]: require('@/assets/fonts/ALText-Light.ttf'),
  [FontEnum.Regular]: require('@/assets/fonts/ALText-Regular.ttf'),
  [FontEnum.SemiBold]: require('@/assets/fonts/ALText-SemiBold.ttf'),
  [FontEnum.Bold]: require('@/assets/fonts/ALText-Bold.ttf'),
  [FontEnum.Icon]: require('@/assets/fonts/icomoon.ttf'),
};
