import { StyleSheet } from 'react-native';

import { layoutPadding, screenWidth } from '@/services/constants/layout';

import { CLIMATE_BUTTON_WIDTH } from './ClimateCarButton';
import { CABIN_HEIGHT } from '../../carPictures/CabinPicture';

const GAP = 8;
const FRONT_SEATS = 0.445 * CABIN_HEIGHT;
const STEERING_WHEEL = FRONT_SEATS + 2 * (CLIMATE_BUTTON_WIDTH + GAP);
/** On narrow screens the buttons move up, so that they do not touch the steering wheel's button. */
const WINDSHIELD = Math.min(
  0.18 * CABIN_HEIGHT,
  CABIN_HEIGHT - STEERING_WHEEL - 2 * CLIMATE_BUTTON_WIDTH - GAP,
);
const SIDE = 0.3 * screenWidth;

export const carClimateControlStyles = StyleSheet.create({
  /** Extends beyond the page's padding to both edges of the screen. */
  image: { width: screenWidth, height: CABIN_HEIGHT, marginLeft: -layoutPadding, alignItems: 'center' },
  baseButton: { borderRadius: 16 },
  topButton: { position: 'absolute', top: WINDSHIELD, flexDirection: 'row', gap: GAP },
  bottomButton: { position: 'absolute', bottom: 0.08 * CABIN_HEIGHT },
  leftButton: { position: 'absolute', left: SIDE },
  rightButton: { position: 'absolute', right: SIDE },
  steeringWheel: { bottom: STEERING_WHEEL },
  midTop: { bottom: FRONT_SEATS, gap: GAP },
  midBottom: { bottom: 0.23 * CABIN_HEIGHT, gap: GAP },
  sideMirrors: { position: 'absolute', top: 0.33 * CABIN_HEIGHT, right: 0.05 * screenWidth },
});
