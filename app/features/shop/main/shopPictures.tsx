/*
 * Draws three fixed vector pictures for the shop. Two take their accent colours from the theme and
 * so follow it, while the third uses constant colours. Shapes are painted in the order they are
 * written, so moving one changes what it covers.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * Angles in degrees, 360 / 5 = 72 apart. They also serve as React keys, so they must stay
 * distinct.
 */
const SPOKES = [0, 72, 144, 216, 288];

/**
 * The group moves the origin to the centre of the wheel, so the circles need no centre of their
 * own and the spokes turn around the hub. The wheel reaches x = 92 + 62 = 154 and y = 132 + 62 =
 * 194, past the right and bottom edges of the 140 by 175 view box.
 */
export function AutoGoodsPicture() {
  const { primary400 } = useAppTheme();
  return (
    <Svg width={140} height={175} viewBox="0 0 140 175">
      <G transform="translate(92 132)">
        <Circle r={62} fill="#39414D" />
        <Circle r={55} fill="none" stroke="#566070" strokeWidth={4} strokeDasharray="5 7" />
        <Circle r={42} fill="#20262E" stroke="#D4DAE4" strokeWidth={5} />
        {SPOKES.map((angle) => (
          <Path key={angle} d="M-5 0-9-41H9L5 0Z" fill="#D4DAE4" transform={`rotate(${angle})`} />
        ))}
        <Circle r={11} fill={primary400} />
      </G>
    </Svg>
  );
}

/**
 * The stroked second path repeats the neck curve that closes the first one, so both have to change
 * together.
 */
export function DriverGoodsPicture() {
  const { primary400, primary500 } = useAppTheme();
  return (
    <Svg width={140} height={175} viewBox="0 0 140 175">
      <Path d="M62 78 24 98l12 26 16-7v58h64v-58l16 7 12-26-38-20c-6 14-38 14-44 0Z" fill={primary400} />
      <Path d="M62 78c6 14 38 14 44 0" fill="none" stroke={primary500} strokeWidth={5} />
      <Path d="m84 110 13 24h-7l-6-12-6 12h-7Z" fill="#FFFFFF" />
    </Svg>
  );
}

/**
 * The box, the lid and the band share the centre x = 80. The band comes after the box and lid
 * because it has to lie over both.
 */
export function DefaultProductPicture() {
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160">
      <Rect x={34} y={66} width={92} height={68} rx={6} fill="#F1F3F7" />
      <Rect x={28} y={48} width={104} height={24} rx={6} fill="#FFFFFF" />
      <Rect x={72} y={48} width={16} height={86} fill="#FFC547" />
      <Path d="M80 48C66 18 40 34 58 46Zm0 0c14-30 40-14 22-2Z" fill="#FFC547" />
    </Svg>
  );
}
