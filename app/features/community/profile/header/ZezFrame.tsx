/*
 * Draws the gold frame as an SVG whose middle is left empty for the avatar.
 */
import Svg, { G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { Defs } from '@/ui/media/artwork/Defs';
import { useGradientId } from '@/ui/media/artwork/useGradientId';

/**
 * Equals the viewBox below, so one drawing unit is one layout unit. ProfileAvatar takes the width
 * of its box from here.
 */
export const ZEZ_FRAME = { width: 115, height: 97 };

/**
 * Left side only. The second path mirrors it with 115 - x, so x 1 becomes 114.
 */
const WING = 'M15 30H1l3 7h11zM15 41H5l3 7h7zM15 52H9l3 7h3z';
const LETTERS = 'M44 85h7l-7 7h7M61 85h-7v7h7M54 88.5h6M64 85h7l-7 7h7';

/** Frame for a square avatar of 80. The avatar's bottom edge is 6 above the frame's. */
export function ZezFrame() {
  const gold = useGradientId()('gold');
  // The square's stroke of 5 is centered on its edge. On the left it covers x 15 to 20, so it
  // meets the wing, which ends at 15, and overlaps the avatar by 2.5.
  return (
    <Svg {...ZEZ_FRAME} viewBox="0 0 115 97" aria-hidden>
      <Defs>
        <LinearGradient id={gold} x1="0" y1="0" x2="115" y2="97" gradientUnits="userSpaceOnUse">
          <Stop offset="0" stopColor="#FBE7A8" />
          <Stop offset="0.5" stopColor="#E0B04B" />
          <Stop offset="1" stopColor="#B07D1F" />
        </LinearGradient>
      </Defs>
      <G fill={`url(#${gold})`}>
        <Path d={WING} />
        <Path d={WING} transform="matrix(-1 0 0 1 115 0)" />
        <Path d="M46 10l-2-8 8 4 5.5-6L63 6l8-4-2 8z" />
      </G>
      <Rect
        x={17.5}
        y={11}
        width={80}
        height={80}
        rx={3}
        fill="none"
        stroke={`url(#${gold})`}
        strokeWidth={5}
      />
      <Rect x={37} y={80.5} width={41} height={16} rx={5} fill="#293038" stroke={`url(#${gold})`} />
      <Path
        d={LETTERS}
        fill="none"
        stroke="#FBE7A8"
        strokeWidth={1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
