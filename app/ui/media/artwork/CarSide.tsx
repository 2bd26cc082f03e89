import Svg, { Circle, Ellipse, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

import { Defs } from './Defs';
import { useGradientId } from './useGradientId';

export const CAR_SIDE_WIDTH = 400;
export const CAR_SIDE_HEIGHT = 156;

const SPOKES = [0, 72, 144, 216, 288];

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

/** The car alone, for a larger drawing: 400 by 156 units, facing right, standing on the lower edge. */
export function CarSideShape({ color }: CarSideShapeProps) {
  const id = useGradientId();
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
      <Path
        d="M157 66L153 112M240 66C247 80 247 100 240 112M84 68C92 82 106 84 122 100"
        fill="none"
        stroke="#0B1524"
        strokeOpacity={0.28}
        strokeWidth={1.3}
      />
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

const BODY =
  'M34 124C29 123 27 118 27 110V94C27 84 31 78 38 73L56 43C61 35 67 31 77 29C112 22 170 21 202 27' +
  'C224 31 244 45 264 63C302 66 340 71 358 82C369 89 374 98 374 109C374 119 371 124 364 124H338' +
  'A32 32 0 0 0 274 124H124A32 32 0 0 0 60 124Z';
const CLADDING =
  'M34 125C29 124 27.5 119 27.3 113H53A40 40 0 0 1 131 112H267A40 40 0 0 1 345 112L373.6 111' +
  'C373.6 120 371 125 364 125H338A32 32 0 0 0 274 125H124A32 32 0 0 0 60 125Z';
const GLASS =
  'M62 66L77 42C80 38 84 36.5 92 35.5C124 31.5 166 31.5 196 36C214 39 230 50 246 64.5C240 66 234 66 226 66Z';

type CarSideProps = CarSideShapeProps & { width: number };

export function CarSide({ color, width }: CarSideProps) {
  return (
    <Svg
      width={width}
      height={(width * CAR_SIDE_HEIGHT) / CAR_SIDE_WIDTH}
      viewBox={`0 0 ${CAR_SIDE_WIDTH} ${CAR_SIDE_HEIGHT}`}
    >
      <CarSideShape color={color} />
    </Svg>
  );
}
