/*
 * Draws the small parts from which the guide's pictures are put together: two backgrounds with the
 * same corner radius, a round icon key, a wide button and a two-bar text field. They return SVG
 * elements placed in their parent's coordinates, so they must be rendered inside a scene or a
 * card.
 */
import type { PropsWithChildren } from 'react';
import { Circle, G, Rect } from 'react-native-svg';

import {
  Icon,
  type IconName,
  MapScene,
  paints,
  type Place,
  Scene,
  useAccent,
} from '@/ui/media/artwork/guideParts';
import { TextBar } from '@/ui/media/artwork/pictureParts';

/** Same radius as the cards of the remote control screen. */
const RADIUS = 40;

export const Ground = ({ children }: PropsWithChildren) => <Scene radius={RADIUS}>{children}</Scene>;

export const MapGround = ({ children }: PropsWithChildren) => <MapScene radius={RADIUS}>{children}</MapScene>;

/** `x` and `y` are the centre. */
export function RoundKey({
  radius = 26,
  fill = paints.ink,
  ...icon
}: Place & { name: IconName; radius?: number; color?: string; fill?: string }) {
  // The spread follows the default props, so a `color` from the caller replaces white. The icon
  // scales with the key: radius 26 gives size 27.3.
  return (
    <G>
      <Circle cx={icon.x} cy={icon.y} r={radius} fill={fill} />
      <Icon color={paints.white} size={radius * 1.05} {...icon} />
    </G>
  );
}

/**
 * Here `x` and `y` are the top left corner, not the centre. The text bar starts at 40 and leaves
 * 20 free on the right, so `width` must exceed 60: a width of 140 gives a bar of 80.
 */
export function WideButton({
  name,
  x,
  y,
  width,
  fill,
}: Place & { name: IconName; width: number; fill?: string }) {
  const accent = useAccent();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect width={width} height={32} rx={12} fill={fill ?? accent} />
      <Icon name={name} x={22} y={16} size={18} color={paints.white} />
      <TextBar x={40} y={13} width={width - 60} color={paints.white} />
    </G>
  );
}

export const Field = ({ x, y, width }: Place & { width: number }) => (
  <G>
    <TextBar x={x} y={y} width={width * 0.35} />
    <TextBar x={x} y={y + 12} width={width} color={paints.faint} />
  </G>
);
