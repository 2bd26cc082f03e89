import type { PropsWithChildren } from 'react';
import Svg, { Circle, G, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';

import { layoutWidth } from '@/services/constants/layout';
import { FontEnum } from '@/ui/theme/fonts';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { CarSideShape } from './CarSide';
import { CAR_SIDE_WIDTH } from './carSideOutline';
import { Defs } from './Defs';
import { Card, TextBar } from './pictureParts';
import { useGradientId } from './useGradientId';

// Parts of the guides' pictures. They contain no words, so each picture serves both languages. Units refer to the
// common drawing of 360 by 200.

const WIDTH = 360;
const HEIGHT = 200;

/** Fixed colours, because the sheets are white in every theme. */
export const paints = {
  white: '#FFFFFF',
  ink: '#293038',
  faint: '#9AA3B2',
  mist: '#EDF1F6',
  line: '#D4DAE4',
  warm: '#FF8A3D',
  good: '#5CB200',
  bad: '#FF695F',
};

export type IconName = keyof typeof IconEnum;

export interface Place {
  x: number;
  y: number;
}

export const useAccent = () => useAppTheme().primary400;

export type SceneProps = PropsWithChildren<{ radius?: number }>;

/** The coloured background of each picture, as wide as the screen's content. */
export function Scene({ radius = 20, children }: SceneProps) {
  const { primary400 } = useAppTheme();
  const id = useGradientId();
  return (
    <Svg
      aria-hidden
      width={layoutWidth}
      height={(layoutWidth * HEIGHT) / WIDTH}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
    >
      <Defs>
        <LinearGradient id={id('shade')} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#0B1524" stopOpacity={0} />
          <Stop offset="1" stopColor="#0B1524" stopOpacity={0.35} />
        </LinearGradient>
      </Defs>
      <Rect width={WIDTH} height={HEIGHT} rx={radius} fill={primary400} />
      <Rect width={WIDTH} height={HEIGHT} rx={radius} fill={`url(#${id('shade')})`} />
      {children}
    </Svg>
  );
}

type IconProps = Place & { name: IconName; size?: number; color?: string };

/** An icon of the app's icon font, centred on a point. */
export function Icon({ name, x, y, size = 22, color }: IconProps) {
  const accent = useAccent();
  return (
    <Text
      x={x}
      y={y + size * 0.385}
      fontFamily={FontEnum.Icon}
      fontSize={size}
      textAnchor="middle"
      fill={color ?? accent}
    >
      {IconEnum[name]}
    </Text>
  );
}

type FigureProps = Place & { children: string; size?: number; color?: string };

/** Digits, centred on a point. */
export function Figure({ x, y, size = 16, color = paints.ink, children }: FigureProps) {
  return (
    <Text
      x={x}
      y={y + size * 0.33}
      fontFamily={FontEnum.SemiBold}
      fontSize={size}
      textAnchor="middle"
      fill={color}
    >
      {children}
    </Text>
  );
}

type KeyProps = Omit<IconProps, 'size'> & { side?: number };

/** The button of a car command, centred on a point. */
export function Key({ x, y, side = 44, ...icon }: KeyProps) {
  return (
    <Card x={x - side / 2} y={y - side / 2} width={side} height={side} radius={side * 0.3}>
      <Icon {...icon} x={side / 2} y={side / 2} size={side * 0.55} />
    </Card>
  );
}

export function Car({ x, y, width }: Place & { width: number }) {
  return (
    <G transform={`translate(${x} ${y}) scale(${width / CAR_SIDE_WIDTH})`}>
      <CarSideShape color="#F4F8FF" />
    </G>
  );
}

/** A list item: an icon and a bar in place of the text. `y` is its vertical centre. */
export function Entry({ name, x, y, width }: Place & { name: IconName; width: number }) {
  return (
    <G>
      <Icon name={name} x={x} y={y} size={20} />
      <TextBar x={x + 20} y={y - 3} width={width} />
    </G>
  );
}

export function Toggle({ x, y, isOn }: Place & { isOn: boolean }) {
  const accent = useAccent();
  return (
    <G>
      <Rect x={x - 15} y={y - 9} width={30} height={18} rx={9} fill={isOn ? accent : paints.line} />
      <Circle cx={isOn ? x + 6 : x - 6} cy={y} r={7} fill={paints.white} />
    </G>
  );
}

/** A strip of values with the middle one selected. */
export function ValueStrip({ x, y, step, values }: Place & { step: number; values: string[] }) {
  const accent = useAccent();
  return values.map((value, index) => {
    const offset = index - (values.length - 1) / 2;
    return (
      <Figure
        key={value}
        x={x + offset * step}
        y={y}
        size={offset ? 16 : 28}
        color={offset ? paints.faint : accent}
      >
        {value}
      </Figure>
    );
  });
}

const FINGER = 'M-9 9A9 9 0 0 1 9 9V30L30 36Q38 39 37 48L33 72H-6L-24 46Q-27 39 -21 36Q-17 35 -9 44Z';

/** The fingertip is on the point. */
export const Finger = ({ x, y }: Place) => (
  <Path d={FINGER} fill="#F6C9A8" transform={`translate(${x} ${y}) scale(0.8)`} />
);

const STREETS = 'M10 64H350M10 140H350M70 10V190M170 10V190M280 10V190M170 102H350M120 64V140M226 10V64';

export function MapScene({ radius = 20, children }: SceneProps) {
  return (
    <Scene radius={radius}>
      <Rect x={10} y={10} width={340} height={180} rx={radius - 8} fill="#E4E9F0" />
      <Rect x={80} y={20} width={80} height={34} rx={8} fill="#CBE6BC" />
      <Rect x={180} y={150} width={90} height={30} rx={8} fill="#CBE6BC" />
      <Path d="M10 86Q44 92 36 132T56 190" fill="none" stroke="#B5D8F2" strokeWidth={9} />
      <Path d={STREETS} stroke={paints.white} strokeWidth={7} />
      {children}
    </Scene>
  );
}

/** The tip of the pin is on the point. */
export function Pin({ name, x, y, color }: Place & { name: IconName; color?: string }) {
  const accent = useAccent();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path
        d="M0 0L-12 -14A18 18 0 1 1 12 -14Z"
        fill={color ?? accent}
        stroke={paints.white}
        strokeWidth={2}
      />
      <Icon name={name} x={0} y={-27.5} size={21} color={paints.white} />
    </G>
  );
}

export const stroke = (color: string) =>
  ({
    fill: 'none',
    stroke: color,
    strokeWidth: 4.5,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  }) as const;
