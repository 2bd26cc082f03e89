import type { PropsWithChildren } from 'react';
import Svg, { Circle, Ellipse, G, Path, Rect, Text } from 'react-native-svg';

import { FontEnum } from '@/ui/theme/fonts';

function Backdrop({ color, children }: PropsWithChildren<{ color: string }>) {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 360 144" preserveAspectRatio="xMidYMid slice">
      <Rect width={360} height={144} fill={color} />
      {children}
    </Svg>
  );
}

export function CoffeeLogo() {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24">
      <Rect width={24} height={24} rx={7} fill="#E8964A" />
      <Path d="M5 9H16V14A5 5 0 0 1 11 19H10A5 5 0 0 1 5 14Z" fill="#FFFFFF" />
      <Path
        d="M16 11H17A2 2 0 0 1 17 15H15M9 4V6.5M12.5 4V6.5"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={1.6}
        strokeLinecap="round"
      />
    </Svg>
  );
}

const BEANS = [
  [34, 34, 30],
  [82, 104, -20],
  [28, 112, 70],
  [106, 36, -50],
  [276, 30, 20],
  [328, 62, -35],
  [290, 112, 60],
] as const;

export function CoffeeBackdrop() {
  return (
    <Backdrop color="#F3DFC6">
      <Circle cx={180} cy={84} r={76} fill="#E9C9A1" />
      {BEANS.map(([x, y, angle]) => (
        <G key={x} transform={`translate(${x} ${y}) rotate(${angle})`}>
          <Ellipse rx={13} ry={9} fill="#7A4A2B" />
          <Path d="M-12 1Q-4 -4 0 0T12 -1" fill="none" stroke="#F3DFC6" strokeWidth={1.5} />
        </G>
      ))}
      <Ellipse cx={180} cy={124} rx={62} ry={8} fill="#FFF8EE" />
      <Circle cx={222} cy={84} r={14} fill="none" stroke="#FFFFFF" strokeWidth={7} />
      <Path d="M140 62H220V84A40 40 0 0 1 140 84Z" fill="#FFFFFF" />
      <Ellipse cx={180} cy={62} rx={40} ry={8} fill="#7A4A2B" stroke="#FFFFFF" strokeWidth={3} />
      <Path
        d="M166 44Q158 35 166 27T166 12M192 44Q184 35 192 27T192 12"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Backdrop>
  );
}

export function RestaurantLogo({ name }: { name: string }) {
  return (
    <Svg role="img" aria-label={name} width={150} height={24} viewBox="0 0 150 24">
      <Path
        d="M1 19H25M3 16A10 10 0 0 1 23 16ZM13 6V3"
        fill="none"
        stroke="#F2C96B"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Text x={34} y={18} fontFamily={FontEnum.Bold} fontSize={18} fill="#FFFFFF">
        {name}
      </Text>
    </Svg>
  );
}

export function RestaurantBackdrop() {
  return (
    <Backdrop color="#24453F">
      <Path
        d="M40 0V144M320 0V144M0 20H360M0 124H360"
        stroke="#FFFFFF"
        strokeOpacity={0.07}
        strokeWidth={14}
      />
      <Circle cx={180} cy={72} r={58} fill="#FFFFFF" />
      <Circle cx={180} cy={72} r={43} fill="#F1EEE6" />
      <Path d="M154 78Q158 48 186 52Q182 80 154 78ZM176 96Q180 72 206 76Q202 100 176 96Z" fill="#6DB35A" />
      <Circle cx={198} cy={60} r={9} fill="#E2553F" />
      <Circle cx={165} cy={90} r={7} fill="#E2553F" />
      <G fill="none" stroke="#F2C96B" strokeWidth={4} strokeLinecap="round">
        <Path d="M96 26V120M87 26V48Q96 62 105 48V26M262 120V26Q276 46 272 74H262" />
      </G>
    </Backdrop>
  );
}
