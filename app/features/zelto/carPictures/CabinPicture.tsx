import Svg, { Circle, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { screenWidth } from '@/services/constants/layout';
import { calcImageHeight } from '@/services/utils/images';
import { Defs } from '@/ui/media/artwork/Defs';
import { useGradientId } from '@/ui/media/artwork/useGradientId';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { paints } from './CarTopShape';

const WIDTH = 390;
const HEIGHT = 546;

export const CABIN_HEIGHT = calcImageHeight(screenWidth, WIDTH, HEIGHT);

const TRIM = '#46526A';

/** `x` and `y` are the middle of the front edge. */
function Seat({ x, y }: { x: number; y: number }) {
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect x={-39} width={78} height={84} rx={20} fill="#8391A9" />
      <Rect x={-27} y={3} width={54} height={76} rx={12} fill="#A3AFC3" />
      <Rect x={-42} y={72} width={84} height={30} rx={14} fill="#6E7C96" />
      <Rect x={-28} y={94} width={56} height={15} rx={7.5} fill="#A3AFC3" />
    </G>
  );
}

/** The left half; the right one is its mirror image. */
function Side() {
  return (
    <G>
      <Path d="M66 182C48 178 26 186 22 204C34 214 56 212 66 206Z" fill={paints.body} stroke={paints.edge} />
      <Path d="M62 166H80M62 314H80M63 436H82" stroke={paints.edge} />
      <Path d="M85 214V292M85 334V412" stroke={TRIM} strokeWidth={8} strokeLinecap="round" />
      <Path d="M70 494C76 516 88 528 112 534L108 523C92 518 80 508 70 494Z" fill="#FF5A52" />
      <Seat x={139} y={204} />
      <Seat x={139} y={324} />
    </G>
  );
}

/** The cabin from above, in screen width. Each part is drawn under the button that controls it. */
export function CabinPicture() {
  const id = useGradientId();
  const { primary400 } = useAppTheme();
  return (
    <Svg width={screenWidth} height={CABIN_HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
      <Defs>
        <LinearGradient id={id('body')} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={paints.body} stopOpacity={0} />
          <Stop offset="0.13" stopColor={paints.body} />
          <Stop offset="1" stopColor="#CFD7E3" />
        </LinearGradient>
        <LinearGradient id={id('glass')} x1="0" y1="0" x2="0.5" y2="1">
          <Stop offset="0" stopColor="#6F85A6" />
          <Stop offset="1" stopColor="#2C3A52" />
        </LinearGradient>
      </Defs>

      <Path
        d="M68 0H322C328 60 328 110 328 166V430C328 490 322 518 296 531C266 542 124 542 94 531C68 518 62 490 62 430V166C62 110 62 60 68 0Z"
        fill={`url(#${id('body')})`}
      />
      <Path d="M82 94C130 58 260 58 308 94L294 148C250 136 140 136 96 148Z" fill={`url(#${id('glass')})`} />
      <Path d="M132 75L160 70L134 142L112 145Z" fill="#FFFFFF" opacity={0.12} />
      <Path
        d="M80 162C130 138 260 138 310 162V420C310 436 302 444 288 444H102C88 444 80 436 80 420Z"
        fill="#232B3A"
      />
      <Path d="M80 162C130 138 260 138 310 162V186C260 172 130 172 80 186Z" fill={TRIM} />
      <Rect x={176} y={156} width={38} height={12} rx={3} fill={primary400} />
      <Rect x={184} y={172} width={22} height={126} rx={9} fill={TRIM} />
      <Circle cx={195} cy={216} r={6} fill="#A3AFC3" />
      <Rect x={170} y={330} width={50} height={96} rx={10} fill="#6E7C96" />
      <Side />
      <G transform={`translate(${WIDTH} 0) scale(-1 1)`}>
        <Side />
      </G>
      <Ellipse cx={139} cy={178} rx={35} ry={19} fill="none" stroke="#A3AFC3" strokeWidth={7} />
      <Path d="M106 178H172" stroke="#A3AFC3" strokeWidth={7} />
      <Path d="M104 452H286L296 498C250 516 140 516 94 498Z" fill={`url(#${id('glass')})`} />
      <Path d="M110 466H280M108 478H282M106 490H284" stroke="#FFFFFF" strokeOpacity={0.16} />
    </Svg>
  );
}
