import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { entireScreenHeight, layoutWidth, screenWidth } from '@/services/constants/layout';
import { getHexOpacity } from '@/services/utils/colors';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const RADIUS = 20;
const STRAIGHT = layoutWidth - 2 * RADIUS;
const ARM = 0.05 * STRAIGHT;
const START = `M${(screenWidth - layoutWidth) / 2 + RADIUS} ${(entireScreenHeight - layoutWidth) / 2}`;

/** SVG path around the frame, clockwise from its top edge. The middle of each edge is a line ("l") or a gap ("m"). */
const aroundFrame = (middle: 'l' | 'm') =>
  START +
  (
    [
      [1, 0],
      [0, 1],
      [-1, 0],
      [0, -1],
    ] as const
  )
    .map(([x, y]) => {
      const along = (length: number) => `${x * length} ${y * length}`;
      const corner = `a${RADIUS} ${RADIUS} 0 0 1 ${(x - y) * RADIUS} ${(x + y) * RADIUS}`;
      return `l${along(ARM)}${middle}${along(STRAIGHT - 2 * ARM)}l${along(ARM)}${corner}`;
    })
    .join('');

const MASK = `M0 0H${screenWidth}V${entireScreenHeight}H0Z${aroundFrame('l')}Z`;
const MARKS = aroundFrame('m');

export function QrScannerOverlay() {
  const { commonBackground, primary400 } = useAppTheme();
  return (
    <Svg
      aria-hidden
      width={screenWidth}
      height={entireScreenHeight}
      viewBox={`0 0 ${screenWidth} ${entireScreenHeight}`}
      preserveAspectRatio="xMidYMid meet"
      style={[StyleSheet.absoluteFill]}
    >
      <Path d={MASK} fill={getHexOpacity(commonBackground, 50)} fillRule="evenodd" />
      <Path d={MARKS} fill="none" stroke={primary400} strokeWidth={4} strokeLinecap="round" />
    </Svg>
  );
}
