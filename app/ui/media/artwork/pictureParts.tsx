/*
 * Builds small SVG pieces that are layered into one illustration. The root component opens the
 * canvas and paints a soft disc; the other pieces return groups or shapes that only make sense
 * inside such a canvas. SVG has no depth order, so whatever comes later in the markup covers what
 * came before, and shadows therefore precede the shapes that cast them. The pieces hold no state;
 * apart from the gradient id, what they draw follows from their props.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Ellipse, G, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

import { Defs } from './Defs';
import { useGradientId } from './useGradientId';

/** Parts of the pictures for coloured pages. Units refer to the common drawing of 360 by 320. */

export const GLYPHS = {
  bell: 'M21,19V20H3V19L5,17V11C5,7.9 7.03,5.17 10,4.29C10,4.19 10,4.1 10,4A2,2 0 0,1 12,2A2,2 0 0,1 14,4C14,4.1 14,4.19 14,4.29C16.97,5.17 19,7.9 19,11V17L21,19M14,21A2,2 0 0,1 12,23A2,2 0 0,1 10,21',
  check: 'M9,20.42L2.79,14.21L5.62,11.38L9,14.77L18.88,4.88L21.71,7.71L9,20.42Z',
  heart:
    'M12,21.35L10.55,20.03C5.4,15.36 2,12.27 2,8.5C2,5.41 4.42,3 7.5,3C9.24,3 10.91,3.81 12,5.08C13.09,3.81 14.76,3 16.5,3C19.58,3 22,5.41 22,8.5C22,12.27 18.6,15.36 13.45,20.03L12,21.35Z',
  magnifier:
    'M9.5,3A6.5,6.5 0 0,1 16,9.5C16,11.11 15.41,12.59 14.44,13.73L14.71,14H15.5L20.5,19L19,20.5L14,15.5V14.71L13.73,14.44C12.59,15.41 11.11,16 9.5,16A6.5,6.5 0 0,1 3,9.5A6.5,6.5 0 0,1 9.5,3M9.5,5C7,5 5,7 5,9.5C5,12 7,14 9.5,14C12,14 14,12 14,9.5C14,7 12,5 9.5,5Z',
  smile:
    'M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2M7,9.5C7,8.7 7.7,8 8.5,8C9.3,8 10,8.7 10,9.5C10,10.3 9.3,11 8.5,11C7.7,11 7,10.3 7,9.5M12,17.23C10.25,17.23 8.71,16.5 7.81,15.42L9.23,14C9.68,14.72 10.75,15.23 12,15.23C13.25,15.23 14.32,14.72 14.77,14L16.19,15.42C15.29,16.5 13.75,17.23 12,17.23M15.5,11C14.7,11 14,10.3 14,9.5C14,8.7 14.7,8 15.5,8C16.3,8 17,8.7 17,9.5C17,10.3 16.3,11 15.5,11Z',
  star: 'M12,17.27L18.18,21L16.54,13.97L22,9.24L14.81,8.62L12,2L9.19,8.62L2,9.24L7.45,13.97L5.82,21L12,17.27Z',
  wrench:
    'M22.7,19L13.6,9.9C14.5,7.6 14,4.9 12.1,3C10.1,1 7.1,0.6 4.7,1.7L9,6L6,9L1.6,4.7C0.4,7.1 0.9,10.1 2.9,12.1C4.8,14 7.5,14.5 9.8,13.6L18.9,22.7C19.3,23.1 19.9,23.1 20.3,22.7L22.6,20.4C23.1,20 23.1,19.3 22.7,19Z',
};

/** The drawing on a round light background. Fills its parent and keeps its aspect ratio. */
export function Picture({ children }: { children: ReactNode }) {
  // The definition and the fill must both build the id through this function, or the disc loses
  // its gradient.
  const id = useGradientId();
  // The disc spans 34 to 326 across and 12 to 304 down, so it stays inside the view box. Children
  // come after it and are not clipped to it.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 360 320">
      <Defs>
        <RadialGradient id={id('disc')} cx="0.5" cy="0.4" r="0.6">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity={0.34} />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity={0.08} />
        </RadialGradient>
      </Defs>
      <Circle cx={180} cy={158} r={146} fill={`url(#${id('disc')})`} />
      {children}
    </Svg>
  );
}

type CardProps = {
  x: number;
  y: number;
  width: number;
  height: number;
  radius?: number;
  children?: ReactNode;
};

/** A white sheet with a shadow. Its children are positioned from its upper left corner. */
export function Card({ x, y, width, height, radius = 14, children }: CardProps) {
  // The shadow is the same rectangle moved 5 units down, so only its lower strip shows. Content is
  // not clipped and has to fit the given width and height.
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect y={5} width={width} height={height} rx={radius} fill="#0B1524" opacity={0.14} />
      <Rect width={width} height={height} rx={radius} fill="#FFFFFF" />
      {children}
    </G>
  );
}

/**
 * The name is limited to the keys of the path table, so a path added there can be used at once and
 * a misspelt name fails the type check.
 */
type GlyphProps = { name: keyof typeof GLYPHS; x: number; y: number; size: number; color: string };

/** An icon, centred on a point. */
export function Glyph({ name, x, y, size, color }: GlyphProps) {
  // The paths are drawn in a square of 24 units. A size of 48 gives a scale of 2, and with x at
  // 100 the icon runs from 76 to 124.
  const scale = size / 24;
  return (
    <Path
      d={GLYPHS[name]}
      fill={color}
      transform={`translate(${x - size / 2} ${y - size / 2}) scale(${scale})`}
    />
  );
}

type BadgeProps = GlyphProps & { radius: number; background: string };

/**
 * An icon on a filled circle, both centred on the same point. The icon's size does not follow the
 * radius: the square of a 24-unit icon reaches about 17 units from its centre at the corners, so a
 * smaller circle may not contain it.
 */
export function Badge({ radius, background, ...glyph }: BadgeProps) {
  return (
    <G>
      <Circle cx={glyph.x} cy={glyph.y + 4} r={radius} fill="#0B1524" opacity={0.14} />
      <Circle cx={glyph.x} cy={glyph.y} r={radius} fill={background} />
      <Glyph {...glyph} />
    </G>
  );
}

/** A bar in place of a line of text. */
export function TextBar({
  x,
  y,
  width,
  color = '#D4DAE4',
}: {
  /**
   * The upper left corner of the bar, whereas an icon is placed by its centre.
   */
  x: number;
  y: number;
  width: number;
  color?: string;
}) {
  return <Rect x={x} y={y} width={width} height={6} rx={3} fill={color} />;
}

/**
 * The radius is that of the portrait without its ring. The ring adds a tenth: a radius of 20 gives
 * 22 units in all.
 */
type PersonProps = { x: number; y: number; radius: number; skin: string; hair: string; shirt: string };

/** A portrait in a white ring. The shoulders end at the circle, so no clip path is needed. */
export function Person({ x, y, radius, skin, hair, shirt }: PersonProps) {
  // Everything is drawn for a radius of 40 and scaled as a whole. The ends of the shirt's lower
  // arc lie on that circle, so the two must change together. Hair comes last to cover the top of
  // the face.
  return (
    <G transform={`translate(${x} ${y}) scale(${radius / 40})`}>
      <Ellipse cy={4} rx={44} ry={44} fill="#0B1524" opacity={0.14} />
      <Circle r={44} fill="#FFFFFF" />
      <Circle r={40} fill="#DDE8F8" />
      <Path d="M-31.5 24.6C-26 12 -12 10 0 10S26 12 31.5 24.6A40 40 0 0 1 -31.5 24.6Z" fill={shirt} />
      <Path d="M-6 4H6V13C3 17 -3 17 -6 13Z" fill={skin} />
      <Path d="M-14 -10C-14 -24 14 -24 14 -10V-5C14 5 7 10 0 10S-14 5 -14 -5Z" fill={skin} />
      <Path
        d="M-15.5 -6C-18 -22 -8 -27 1 -26.5C12 -26 18 -19 15.5 -6C13 -9 12 -13 9 -15.5C2 -12 -8 -13 -11 -14.5C-13 -12 -14 -9 -15.5 -6Z"
        fill={hair}
      />
    </G>
  );
}
