/*
 * Draws a car from the side as SVG shapes that a caller scales and places inside a larger drawing.
 * The outlines of body, glass, cladding and doors are imported, while wheels, lamps and
 * reflections are given here. `CarSideShape` stacks them from the ground shadow up and adds the
 * two wheels last, over the body.
 */
import { Circle, Ellipse, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

import { BODY, CLADDING, DOORS, GLASS } from './carSideOutline';
import { Defs } from './Defs';
import { useGradientId } from './useGradientId';

/**
 * Five spokes, 360 / 5 = 72 degrees apart.
 */
const SPOKES = [0, 72, 144, 216, 288];

/**
 * The wheel is drawn around 0, 0 and then moved to `x`, so the rotation of a spoke turns it about
 * the hub. The rim ring and the hub cap come after the spokes to cover their ends: the ring spans
 * the radii 18 to 19.6, and the spokes end near 19.
 */
function Wheel({ x }: { x: number }) {
  return (
    <G transform={`translate(${x} 121)`}>
      <Circle r={27} fill="#1B2029" />
      <Circle r={19.5} fill="#3A4250" />
      {SPOKES.map((angle) => (
        <Path
          key={angle}
          d="M-3.4 -2.5L-4.6 -18.4A19 19 0 0 1 4.6 -18.4L3.4 -2.5Z"
          fill="#DCE2EA"
          transform={`rotate(${angle})`}
        />
      ))}
      <Circle r={18.8} fill="none" stroke="#C3CAD5" strokeWidth={1.6} />
      <Circle r={4.6} fill="#F5F7FA" />
      <Circle r={2} fill="#8A93A3" />
    </G>
  );
}

type CarSideShapeProps = { color: string };

/** Only the car, for use in a larger drawing: 400 by 156 units, facing right, its wheels at the lower edge. */
export function CarSideShape({ color }: CarSideShapeProps) {
  const id = useGradientId();
  // The two narrow shapes in `color` divide the glass into windows, so they must come after it and
  // have the same paint as the body. The wheels reach down to 121 + 27 = 148, which is within the
  // ground shadow's range of 139 to 155, so the car seems to stand on it.
  return (
    <G>
      <Defs>
        <LinearGradient id={id('shade')} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity={0.42} />
          <Stop offset="0.42" stopColor="#FFFFFF" stopOpacity={0.06} />
          <Stop offset="0.58" stopColor="#0B1524" stopOpacity={0.04} />
          <Stop offset="1" stopColor="#0B1524" stopOpacity={0.42} />
        </LinearGradient>
        <LinearGradient id={id('glass')} x1="0" y1="0" x2="0.35" y2="1">
          <Stop offset="0" stopColor="#53657F" />
          <Stop offset="1" stopColor="#182130" />
        </LinearGradient>
        <RadialGradient id={id('ground')} cx="0.5" cy="0.5" r="0.5">
          <Stop offset="0" stopColor="#0B1524" stopOpacity={0.45} />
          <Stop offset="1" stopColor="#0B1524" stopOpacity={0} />
        </RadialGradient>
      </Defs>

      <Ellipse cx={200} cy={147} rx={190} ry={8} fill={`url(#${id('ground')})`} />
      <Path d="M56 92H346V124H56Z" fill="#10151E" />
      <Path d={BODY} fill={color} />
      <Path d={BODY} fill={`url(#${id('shade')})`} />
      <Path d={CLADDING} fill="#232A36" />

      <Path d={GLASS} fill={`url(#${id('glass')})`} />
      <Path d="M150 34.5L156 34.3L160 65H153Z" fill={color} />
      <Path d="M88 39.5L94 38L90 65.5H83Z" fill={color} />
      <Path d="M204 42L236 62.5H220L190 41.5Z" fill="#FFFFFF" opacity={0.16} />

      <Path
        d="M40 77C120 69 250 70 352 84"
        fill="none"
        stroke="#FFFFFF"
        strokeOpacity={0.4}
        strokeWidth={1.4}
      />
      <Path d={DOORS} fill="none" stroke="#0B1524" strokeOpacity={0.28} strokeWidth={1.3} />
      <Rect x={133} y={79} width={16} height={3.2} rx={1.6} fill="#FFFFFF" opacity={0.65} />
      <Rect x={217} y={79.5} width={16} height={3.2} rx={1.6} fill="#FFFFFF" opacity={0.65} />
      <Path
        d="M232 57C240 55 248 57 249 62C249 65 246 66 241 66L234 65Z"
        fill={color}
        stroke="#0B1524"
        strokeOpacity={0.25}
      />

      <Path d="M343 80C354 82 363 87 369 95C360 95 350 92 343 86Z" fill="#F4FAFF" />
      <Path d="M29 82C35 79 43 78 52 79L49 86C42 86 35 87 28 89Z" fill="#FF5A52" />
      <Path d="M366 106L373 105V112L364 113Z" fill="#F4FAFF" opacity={0.75} />

      <Wheel x={92} />
      <Wheel x={306} />
    </G>
  );
}
