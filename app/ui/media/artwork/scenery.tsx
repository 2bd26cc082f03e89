/*
 * Composes landscapes from layers on a canvas of fixed proportions. The scene component opens the
 * canvas and paints the sky, and its children are painted over it in the order given, so distant
 * layers must come first. Most objects are placed by one helper that turns a position and a scale
 * into a transform and puts them on the ground line by default; cars default to a lower line, on
 * the road. Nothing is random or stored, so the same props give the same picture.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { layoutWidth } from '@/services/constants/layout';
import { calcImageHeight } from '@/services/utils/images';

import { CarSideShape } from './CarSide';
import { CAR_SIDE_HEIGHT, CAR_SIDE_WIDTH } from './carSideOutline';
import { Defs } from './Defs';
import { useGradientId } from './useGradientId';

/** Parts of the landscapes, which are 360 units wide. Objects are positioned by the middle of their lower edge. */

const WIDTH = 360;
const HEIGHT = 210;
/**
 * The upper edge of the ground, which leaves a strip of 42 units below it. The hill paths end at
 * 170 as literal numbers, so moving this line means editing them too.
 */
const GROUND = 168;

/**
 * Each pair holds the upper and the lower colour, in the order in which the sky component unpacks
 * them.
 */
const SKIES = {
  old: ['#E3C9A0', '#FAF0DC'],
  day: ['#7FB8FF', '#EAF4FF'],
  winter: ['#7E9CC4', '#E5EEF8'],
  dusk: ['#46589B', '#FFCFB5'],
  night: ['#0C1630', '#2B4A72'],
  hall: ['#D5DFEC', '#F6F9FD'],
} as const;

type SkyName = keyof typeof SKIES;
/**
 * The optional fields may be passed on as undefined, because the placing helper then applies its
 * defaults.
 */
type Place = { x: number; y?: number; scale?: number };

export function Sky({ name, height }: { name: SkyName; height: number }) {
  const id = useGradientId();
  const [top, bottom] = SKIES[name];
  // The lower colour is reached at 85% of the height. In a scene of 210 units that is 178.5, just
  // below the ground line, so the sky has almost reached it at the horizon.
  return (
    <G>
      <Defs>
        <LinearGradient id={id('sky')} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={top} />
          <Stop offset="0.85" stopColor={bottom} />
        </LinearGradient>
      </Defs>
      <Rect width={WIDTH} height={height} fill={`url(#${id('sky')})`} />
    </G>
  );
}

/** A picture as wide as the page's text. */
export function Scene({ sky, children }: { sky: SkyName; children: ReactNode }) {
  return (
    <Svg
      width={layoutWidth}
      height={calcImageHeight(layoutWidth, WIDTH, HEIGHT)}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
    >
      <Sky name={sky} height={HEIGHT} />
      {children}
    </Svg>
  );
}

/**
 * Points are scaled first and then moved, so the local origin lands exactly on the given position.
 * Art whose foot is at 0 keeps standing there at any scale: at 0.5, a tip at -58 lands 29 units
 * above the ground.
 */
export function At({ x, y = GROUND, scale = 1, children }: Place & { children: ReactNode }) {
  return <G transform={`translate(${x} ${y}) scale(${scale})`}>{children}</G>;
}

export function Hills({ far, near }: { far: string; near: string }) {
  // Both ridges reach 2 units below the ground line, so ground drawn after them leaves no gap.
  return (
    <G>
      <Path d="M0 118C50 84 96 92 140 112S250 76 300 92S345 108 360 104V170H0Z" fill={far} />
      <Path d="M0 138C60 120 110 146 180 138S300 118 360 136V170H0Z" fill={near} />
    </G>
  );
}

export function Ground({ color }: { color: string }) {
  return <Rect y={GROUND} width={WIDTH} height={HEIGHT - GROUND} fill={color} />;
}

/**
 * Includes its own ground, so a scene needs no separate one beneath it.
 */
export function Road({ color = '#3A4250' }: { color?: string }) {
  return (
    <G>
      <Ground color={color} />
      <Path d="M6 201H360" stroke="#FFFFFF" strokeOpacity={0.55} strokeWidth={2} strokeDasharray="22 16" />
    </G>
  );
}

/**
 * The horizontal position is also the React key, so positions must not repeat. It varies the size
 * too: whole numbers from 0 up give scales from 0.8 to 1.2, and 43 gives 1.1.
 */
export function Firs({ at, color }: { at: number[]; color: string }) {
  return at.map((x) => (
    <At key={x} x={x} scale={0.8 + (x % 5) / 10}>
      <Path d="M0 -58L11 -38H6L16 -21H9L20 -5H2V0H-2V-5H-20L-9 -21H-16L-6 -38H-11Z" fill={color} />
    </At>
  ));
}

/** Stars or snow in the upper part of a picture. */
export function Specks({ count, height, size }: { count: number; height: number; size: number }) {
  // The positions only look random; being computed from the index, they stay put between renders.
  // With a height of 100, index 1 lands at 157, 71 and index 2 at 339, 45. The height must be
  // above zero, since a remainder by zero is not a number.
  return Array.from({ length: count }, (_, index) => (
    <Circle
      key={index}
      cx={(index * index * 17 + index * 131 + 9) % WIDTH}
      cy={(index * index * 7 + index * 53 + 11) % height}
      r={size * (0.6 + (index % 3) * 0.3)}
      fill="#FFFFFF"
      opacity={0.8}
    />
  ));
}

/**
 * Placed by its centre, not by a lower edge.
 */
export function Sun({ x, y }: { x: number; y: number }) {
  return (
    <G fill="#FFF6DA">
      <Circle cx={x} cy={y} r={27} opacity={0.3} />
      <Circle cx={x} cy={y} r={17} />
    </G>
  );
}

/**
 * The crescent is drawn around its origin, so without a y it would sit half below the ground line.
 */
export function Moon(place: Place) {
  return (
    <At {...place}>
      <Path d="M4 -18A18 18 0 1 0 17 7A15 15 0 0 1 4 -18Z" fill="#FFF6DA" />
    </At>
  );
}

/**
 * Nine houses, 40 units apart and 38 wide, end at 358 and so fill the width. A tenth would start
 * outside the picture.
 */
const HOUSE_HEIGHTS = [62, 92, 74, 108, 58, 84, 100, 66, 88];

export function Town({ color, windows }: { color: string; windows: string }) {
  // Each house is placed by its top and drawn downwards, so its foot meets the ground. The windows
  // are the dashes of two thick vertical lines; the right one starts at 8 or 22 in turn, which
  // keeps neighbours from looking alike.
  return HOUSE_HEIGHTS.map((height, index) => (
    <At key={index} x={index * 40} y={GROUND - height}>
      <Rect width={38} height={height} fill={color} />
      <Path
        d={`M10 8V${height}M28 ${index % 2 ? 8 : 22}V${height}`}
        stroke={windows}
        strokeWidth={6}
        strokeDasharray="7 7"
      />
    </At>
  ));
}

export function Showroom({ color, glass, ...place }: Place & { color: string; glass: string }) {
  // The roof band is painted after the glass and overlaps it by 2 units, hiding the upper ends of
  // the window bars.
  return (
    <At {...place}>
      <Rect x={-100} y={-72} width={200} height={72} fill={glass} />
      <Path
        d="M-99 -72V0M-60 -72V0M-20 -72V0M20 -72V0M60 -72V0M99 -72V0M-100 -50H100"
        stroke="#FFFFFF"
        strokeWidth={2.5}
      />
      <Rect x={-108} y={-94} width={216} height={24} rx={4} fill={color} />
      <Rect x={-28} y={-85} width={56} height={6} rx={3} fill="#FFFFFF" />
    </At>
  );
}

export function Car({ color, y = 194, scale = 0.48, ...place }: Place & { color: string }) {
  // The inner shift is in the car's own units, because the outer scale applies to it as well. It
  // centres the shape and leaves 8 of its units below the line, about 3.8 at the default scale.
  return (
    <At {...place} y={y} scale={scale}>
      <At x={-CAR_SIDE_WIDTH / 2} y={8 - CAR_SIDE_HEIGHT}>
        <CarSideShape color={color} />
      </At>
    </At>
  );
}

/**
 * Both bodies end at -14, the height of the wheel centres, and share the wheels, stripe and lights
 * drawn below. A new body has to fit those positions.
 */
const OLD_BODIES = {
  van: {
    body: 'M-76 -14V-66Q-76 -78 -64 -78H28Q38 -78 43 -69L55 -47L70 -43Q78 -40 78 -30V-14Z',
    glass: 'M12 -70H29Q34 -70 37 -65L46 -48H12Z',
  },
  wagon: {
    body: 'M-80 -14V-40L-72 -61Q-70 -65 -64 -65H18Q24 -65 27 -61L42 -43L72 -40Q79 -39 79 -31V-14Z',
    glass: 'M-66 -59H-40V-43H-72ZM-36 -59H-8V-43H-36ZM-4 -59H20L33 -43H-4Z',
  },
};

export function OldCar({
  kind,
  color,
  y = 194,
  ...place
}: Place & { kind: keyof typeof OLD_BODIES; color: string }) {
  const { body, glass } = OLD_BODIES[kind];
  // The wheels come last so that they cover the lower edge of the body. With a centre at -14 and a
  // radius of 14 they touch the line at 0.
  return (
    <At {...place} y={y}>
      <Ellipse rx={86} ry={4} fill="#0B1524" opacity={0.25} />
      <Path d={body} fill={color} />
      <Path d={glass} fill="#33445C" />
      <Path d="M-76 -34H68" stroke="#FFFFFF" strokeOpacity={0.7} strokeWidth={3} />
      <Path d="M-82 -16H-68M68 -16H81" stroke="#E6EBF2" strokeWidth={5} strokeLinecap="round" />
      <Circle cx={74} cy={-32} r={4.5} fill="#FFF6DA" />
      {[-46, 46].map((x) => (
        <G key={x}>
          <Circle cx={x} cy={-14} r={14} fill="#1B2029" />
          <Circle cx={x} cy={-14} r={7.5} fill="#E6EBF2" />
        </G>
      ))}
    </At>
  );
}
