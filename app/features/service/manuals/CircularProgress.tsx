/*
 * Draws a ring that fills clockwise from the top as a shared value rises, by sliding one long dash
 * along a circle over a paler full ring.
 */
import { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle, G } from 'react-native-svg';

import { AnimatedCircle } from '@/ui/kit/vectors/animatedVectors';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface CircularProgressProps {
  /** From 0 to 100. */
  progress: SharedValue<number>;
  size?: number;
  strokeWidth?: number;
}

export function CircularProgress({ progress, size = 24, strokeWidth = 3 }: CircularProgressProps) {
  const { primary400, secondary200 } = useAppTheme();
  const center = size / 2;
  // The radius leaves room for half the stroke on each side: for 24 and 3 it is 10.5, and 10.5 +
  // 1.5 reaches the edge exactly at 12.
  const ring = { cx: center, cy: center, r: (size - strokeWidth) / 2, strokeWidth, fill: 'none' };
  const length = 2 * Math.PI * ring.r;
  // Updates without a React render. With a length of about 66, progress 25 gives an offset of
  // about 49.5, which leaves a quarter of the ring visible; 100 gives 0, the full ring.
  const filled = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - progress.get() / 100) }));

  return (
    <Svg width={size} height={size}>
      <Circle {...ring} stroke={secondary200} />
      <G transform={`rotate(-90 ${center} ${center})`}>
        <AnimatedCircle
          {...ring}
          stroke={primary400}
          strokeLinecap="round"
          strokeDasharray={[length, length]}
          animatedProps={filled}
        />
      </G>
    </Svg>
  );
}
