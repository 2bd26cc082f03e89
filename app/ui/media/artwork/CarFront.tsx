/*
 * Draws a car from the front as SVG shapes without an `Svg` of its own, so the caller places it
 * with a transform inside a larger drawing. `CarFrontShape` paints the parts that span the middle,
 * then adds `Side` twice, once as it is and once mirrored. It also defines the gradients and hands
 * `Side` the glow as a finished reference. The paint is flat, and a translucent gradient over it
 * gives the shading, so one set of stops serves different colours.
 */
import { Circle, Ellipse, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

import { Defs } from './Defs';
import { useGradientId } from './useGradientId';

/**
 * Used for two layers, the paint and the shade over it, so their edges match. The outline is
 * symmetric about x = 160, for example 18 on the left and 302 on the right.
 */
const BODY =
  'M160 17C196 17 216 20 226 28C238 40 252 66 262 91C284 95 296 105 299 125L302 186C302 202 294 211 282 211H38' +
  'C26 211 18 202 18 186L21 125C24 105 36 95 58 91C68 66 82 40 94 28C104 20 124 17 160 17Z';
const WINDSCREEN =
  'M160 27C190 27 208 29 215 35C226 46 237 66 245 88C220 84 190 82 160 82C130 82 100 84 75 88' +
  'C83 66 94 46 105 35C112 29 130 27 160 27Z';

/** One half of the symmetric parts; the other half is mirrored. */
function Side({ color, lightsOn, glow }: CarFrontShapeProps & { glow: string }) {
  // The glow has to come after the dark lamp housing and before the bright strip and lenses, or it
  // would veil them. It spans 266 ± 64, thus 202 to 330, which is past the car's width of 320, so
  // a drawing with the lights on needs a margin.
  return (
    <G>
      <Path d="M258 82C262 74 272 71 281 74C289 77 290 87 284 91C277 94 266 93 259 90Z" fill={color} />
      <Path
        d="M258 82C262 74 272 71 281 74C289 77 290 87 284 91C277 94 266 93 259 90Z"
        fill="#0B1524"
        opacity={0.18}
      />
      <Path
        d="M234 98C238 108 236 114 226 121"
        fill="none"
        stroke="#FFFFFF"
        strokeOpacity={0.22}
        strokeWidth={1.6}
      />
      <Path d="M226 121C248 113 276 111 300 117L300 130C280 137 254 137 234 131Z" fill="#141B27" />
      {lightsOn && <Ellipse cx={266} cy={125} rx={64} ry={46} fill={glow} />}
      <Path d="M231 123C251 116 277 114 297 119L296.5 123.5C276 119 254 121 234 127Z" fill="#F6FBFF" />
      <Circle cx={258} cy={127.5} r={4.4} fill={lightsOn ? '#FFFFFF' : '#8FA3BC'} />
      <Circle cx={274} cy={126.5} r={4.4} fill={lightsOn ? '#FFFFFF' : '#8FA3BC'} />
      <Path d="M274 160L292 154L290 184L278 190Z" fill="#141B27" />
      <Rect x={281} y={163} width={4} height={18} rx={2} fill="#F6FBFF" opacity={lightsOn ? 1 : 0.6} />
    </G>
  );
}

type CarFrontShapeProps = { color: string; lightsOn?: boolean };

/** Only the car, for use in a larger drawing: 320 by 244 units, its wheels at the lower edge. */
export function CarFrontShape({ color, lightsOn }: CarFrontShapeProps) {
  // Definitions and references must both go through `id` with the same name, or a shape loses its
  // gradient.
  const id = useGradientId();
  // One element serves both halves, so they can't differ in colour or light. The mirror maps x to
  // 320 - x: the lens at 258 appears again at 62.
  const side = <Side color={color} lightsOn={lightsOn} glow={`url(#${id('glow')})`} />;
  // The wheels start at y = 190 and the body ends at 211, so the body must come after them to hide
  // their tops.
  return (
    <G>
      <Defs>
        <LinearGradient id={id('shade')} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity={0.45} />
          <Stop offset="0.45" stopColor="#FFFFFF" stopOpacity={0.12} />
          <Stop offset="0.6" stopColor="#0B1524" stopOpacity={0.08} />
          <Stop offset="1" stopColor="#0B1524" stopOpacity={0.5} />
        </LinearGradient>
        <LinearGradient id={id('glass')} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#182130" />
          <Stop offset="1" stopColor="#4A5C76" />
        </LinearGradient>
        <RadialGradient id={id('ground')} cx="0.5" cy="0.5" r="0.5">
          <Stop offset="0" stopColor="#060C16" stopOpacity={0.6} />
          <Stop offset="1" stopColor="#060C16" stopOpacity={0} />
        </RadialGradient>
        <RadialGradient id={id('glow')} cx="0.5" cy="0.5" r="0.5">
          <Stop offset="0" stopColor="#EAF7FF" stopOpacity={0.85} />
          <Stop offset="0.25" stopColor="#CDEBFF" stopOpacity={0.4} />
          <Stop offset="1" stopColor="#9AD6FF" stopOpacity={0} />
        </RadialGradient>
      </Defs>

      <Ellipse cx={160} cy={234} rx={158} ry={10} fill={`url(#${id('ground')})`} />
      <Rect x={32} y={190} width={44} height={48} rx={9} fill="#10151E" />
      <Rect x={244} y={190} width={44} height={48} rx={9} fill="#10151E" />
      <Path d={BODY} fill={color} />
      <Path d={BODY} fill={`url(#${id('shade')})`} />
      <Path d={WINDSCREEN} fill={`url(#${id('glass')})`} />
      <Path d="M118 33L146 30L112 83L84 86C92 64 104 44 118 33Z" fill="#FFFFFF" opacity={0.1} />

      <Path d="M98 122H222L212 152C196 157 124 157 108 152Z" fill="#141B27" />
      <Path
        d="M102 130.5H218M105 138.5H215M108 146.5H212"
        fill="none"
        stroke="#FFFFFF"
        strokeOpacity={0.28}
        strokeWidth={1.6}
      />
      <Path d="M70 176H250L238 202H82Z" fill="#141B27" />
      <Rect x={130} y={163} width={60} height={14} rx={3} fill="#F6F8FB" />
      <Path d="M96 192H224" fill="none" stroke="#FFFFFF" strokeOpacity={0.25} strokeWidth={1.6} />

      {side}
      <G transform="translate(320 0) scale(-1 1)">{side}</G>
    </G>
  );
}
