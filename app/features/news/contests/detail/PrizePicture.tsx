/*
 * Draws a gold cup as a vector picture, painted from back to front: a pale disc and a shadow, then
 * handles, stem and cup, then base and stars. All coordinates refer to a view box of 140 by 90, so
 * the drawing scales with the given height.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

import { Glyph } from '@/ui/media/artwork/pictureParts';

const GOLD = '#FFC83D';
/**
 * For the parts behind the cup and, half transparent, for the shade on its right side.
 */
const DARK_GOLD = '#F2A516';

/**
 * In view box units. `x` is also the React key, so no two entries may share it.
 */
const SPARKS = [
  { x: 18, y: 26, size: 14 },
  { x: 124, y: 18, size: 10 },
  { x: 118, y: 62, size: 15 },
  { x: 28, y: 66, size: 8 },
];

/** The default picture of a prize. */
export function PrizePicture({ height }: { height: number }) {
  // SVG keeps the proportions of the view box and centres it by default: with a height of 90 and a
  // width of 300, the drawing is 140 wide in the middle.
  return (
    <Svg width="100%" height={height} viewBox="0 0 140 90">
      <Circle cx={70} cy={45} r={45} fill="#FFFFFF" opacity={0.16} />
      <Ellipse cx={70} cy={82} rx={25} ry={3} fill="#0B1524" opacity={0.18} />
      <Path
        d="M51 20H40V27C40 37 47 42 55 43M89 20H100V27C100 37 93 42 85 43"
        fill="none"
        stroke={DARK_GOLD}
        strokeWidth={5}
        strokeLinejoin="round"
      />
      <Path d="M66 52H74C74 61 77 66 82 70H58C63 66 66 61 66 52Z" fill={DARK_GOLD} />
      <Path d="M50 13H90V33C90 47 81 56 70 56S50 47 50 33Z" fill={GOLD} />
      <Path d="M82 13H90V33C90 47 81 56 70 56C78 51 82 43 82 33Z" fill={DARK_GOLD} opacity={0.45} />
      <Rect x={47} y={9} width={46} height={6} rx={3} fill="#FFE08A" />
      <Rect x={52} y={69} width={36} height={13} rx={4} fill="#1B2433" />
      <Rect x={62} y={73.5} width={16} height={4} rx={2} fill="#FFE08A" />
      <Glyph name="star" x={70} y={32} size={22} color="#FFFFFF" />
      {SPARKS.map((spark) => (
        <Glyph key={spark.x} name="star" color="#FFFFFF" {...spark} />
      ))}
    </Svg>
  );
}
