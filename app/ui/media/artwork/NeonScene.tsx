/*
 * Draws a night scene of glowing lines: two soft spots of colour, two waves and a car made of
 * outlines. `Tube` turns a path into a glowing line by stacking strokes, and `circle` writes
 * circles as paths so that the wheels can go through `Tube` too. The transform on the car's group
 * scales its line widths along with its shape.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Ellipse, G, Path, RadialGradient, Stop } from 'react-native-svg';

import { Defs } from './Defs';
import { useGradientId } from './useGradientId';

const BLUE = '#4D90F4';
const TEAL = '#49E7D8';
const VIOLET = '#9A6BFF';

// Wide and transparent lines below thin and bright ones look like a glow. A blur filter would be slow on phones.
const GLOW = [
  [14, 0.07],
  [8, 0.14],
  [4, 0.3],
  [1.6, 1],
] as const;

/**
 * Relies on the order of `GLOW`: the widest stroke is drawn first and the opaque one of 1.6 last,
 * on top. The widths serve as keys and must differ.
 */
function Tube({ d, color }: { d: string; color: string }) {
  return (
    <>
      {GLOW.map(([width, opacity]) => (
        <Path
          key={width}
          d={d}
          fill="none"
          stroke={color}
          strokeOpacity={opacity}
          strokeWidth={width}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </>
  );
}

/**
 * Two half arcs, because an SVG arc that ends where it starts draws nothing. For 92, 121, 24 the
 * path starts at 68, 121, goes to 116, 121 and comes back. The absolute `M` lets two circles be
 * joined into one string.
 */
const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;

/**
 * The two arcs of radius 32 form the wheel arches around x = 92 and x = 306. The wheels of radius
 * 24 below use the same centres, so both must move together.
 */
const OUTLINE =
  'M60 124H34C29 123 27 118 27 110V94C27 84 31 78 38 73L56 43C61 35 67 31 77 29C112 22 170 21 202 27' +
  'C224 31 244 45 264 63C302 66 340 71 358 82C369 89 374 98 374 109C374 119 371 124 364 124H338' +
  'A32 32 0 0 0 274 124H124A32 32 0 0 0 60 124Z';
const WINDOWS =
  'M62 66L77 42C80 38 84 36.5 92 35.5C124 31.5 166 31.5 196 36C214 39 230 50 246 64.5C240 66 234 66 226 66ZM153 66L150 34';

/** The start picture of the neon theme. The upper part stays empty for a text. */
export function NeonScene() {
  const id = useGradientId();
  // `slice` fills the parent and crops the excess. At 390 by 844 the scale is 844 / 800 = 1.055,
  // so about 30 of the 400 units of width are lost, 15 on each side. Details near the edges may
  // therefore be cut off.
  return (
    <View style={styles.night}>
      <Svg width="100%" height="100%" viewBox="0 0 400 800" preserveAspectRatio="xMidYMid slice">
        <Defs>
          <RadialGradient id={id('blue')} cx="0.5" cy="0.5" r="0.5">
            <Stop offset="0" stopColor={BLUE} stopOpacity={0.34} />
            <Stop offset="1" stopColor={BLUE} stopOpacity={0} />
          </RadialGradient>
          <RadialGradient id={id('violet')} cx="0.5" cy="0.5" r="0.5">
            <Stop offset="0" stopColor={VIOLET} stopOpacity={0.3} />
            <Stop offset="1" stopColor={VIOLET} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={60} cy={330} r={260} fill={`url(#${id('violet')})`} />
        <Circle cx={330} cy={520} r={280} fill={`url(#${id('blue')})`} />
        <Tube d="M-10 300C70 300 90 380 190 380S320 300 410 320" color={VIOLET} />
        <Tube d="M-10 720C90 690 150 760 240 740S360 680 410 690" color={BLUE} />
        <G transform="translate(36 454) scale(0.82)">
          <Ellipse cx={200} cy={152} rx={190} ry={12} fill={`url(#${id('blue')})`} />
          <Tube d={OUTLINE} color={TEAL} />
          <Tube d={WINDOWS} color={BLUE} />
          <Tube d={circle(92, 121, 24) + circle(306, 121, 24)} color={VIOLET} />
          <Tube d={circle(92, 121, 8) + circle(306, 121, 8)} color={VIOLET} />
          <Tube d="M346 86L362 92" color="#FFFFFF" />
          <Tube d="M32 84L48 81" color="#FF5A7A" />
        </G>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  night: { ...StyleSheet.absoluteFill, backgroundColor: '#10131B' },
});
