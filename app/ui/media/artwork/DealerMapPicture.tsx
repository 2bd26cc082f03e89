/*
 * Draws a street map that fades out to the left, with a dotted route and three pins in the accent
 * colour.
 */
import Svg, { Circle, G, LinearGradient, Path, Stop } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { Defs } from './Defs';
import { useGradientId } from './useGradientId';

/**
 * Each part is a straight line and encloses no area. This matters because the `Path` sets no
 * `fill`: a part with a bend would be filled with SVG's default black.
 */
const STREETS = 'M0 88L210 34M34 0L78 118M104 0L126 118M176 0L160 118M60 118L210 84M0 30L150 0';
const PIN = 'M0 0C-7 -9 -13 -15 -13 -23A13 13 0 0 1 13 -23C13 -15 7 -9 0 0Z';

/**
 * The tip of `PIN` is at 0, 0, so `scale` leaves it on the point and moves only the head: at y =
 * 56 and scale 1.25 the head's centre is at 56 - 23 * 1.25 = 27.25.
 */
function Pin({ x, y, scale, color }: { x: number; y: number; scale: number; color: string }) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path d={PIN} fill={color} />
      <Circle cy={-23} r={5} fill="#FFFFFF" />
    </G>
  );
}

/** For the right end of a grey `BigCard`, so it fades out to the left. */
export function DealerMapPicture() {
  const { AlternativeText, primary400 } = useAppTheme();
  const id = useGradientId();
  // The gradient is in the drawing's units: the streets are transparent at x = 0, have an opacity
  // of 0.08 at 55 and stay at 0.16 from 110 on.
  return (
    <Svg width={210} height={118}>
      <Defs>
        <LinearGradient id={id('fade')} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={110} y2={0}>
          <Stop offset="0" stopColor={AlternativeText} stopOpacity={0} />
          <Stop offset="1" stopColor={AlternativeText} stopOpacity={0.16} />
        </LinearGradient>
      </Defs>
      <Path d={STREETS} stroke={`url(#${id('fade')})`} strokeWidth={7} />
      <Path
        d="M65 82L62 72L115 58.5L122 104L163 95"
        fill="none"
        stroke={primary400}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeDasharray="0.1 6"
      />
      <Pin x={115} y={56} scale={1.25} color={primary400} />
      <Pin x={163} y={94} scale={0.8} color={primary400} />
      <Pin x={171} y={43} scale={0.7} color={primary400} />
      <Circle cx={66} cy={86} r={5} fill="#FFFFFF" stroke={primary400} strokeWidth={3} />
    </Svg>
  );
}
