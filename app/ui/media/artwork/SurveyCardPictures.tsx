/*
 * Draws small pictures for round badges, each from a few shapes. `Round` gives them a common frame
 * of 64 by 64 units that scales with the parent. Shapes should stay within 32 units of the centre
 * at 32, 32, or the badge cuts them off.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { CarSideShape } from './CarSide';
import { Glyph } from './pictureParts';

const GOLD = '#FFB800';

/** Fills its parent, a round badge that would crop the corners. */
const Round = ({ children }: { children: ReactNode }) => (
  <Svg width="100%" height="100%" viewBox="0 0 64 64">
    {children}
  </Svg>
);

/** For a light badge. */
export function PurchaseCardPicture() {
  const { primary400 } = useAppTheme();
  // At 0.125 the car measures 50 by 19.5 units and spans x = 7 to 57. Its lower corners are about
  // 29 units from the centre, just inside the circle.
  return (
    <Round>
      <Glyph name="star" x={20} y={20} size={10} color={GOLD} />
      <Glyph name="star" x={32} y={16} size={14} color={GOLD} />
      <Glyph name="star" x={44} y={20} size={10} color={GOLD} />
      <G transform="translate(7 27) scale(0.125)">
        <CarSideShape color={primary400} />
      </G>
    </Round>
  );
}

/** For a coloured badge. */
export function ServiceCardPicture() {
  return (
    <Round>
      <Glyph name="wrench" x={30} y={34} size={30} color="#FFFFFF" />
      <Glyph name="star" x={44} y={21} size={17} color={GOLD} />
    </Round>
  );
}

/** For a coloured badge. */
export function ChatCardPicture() {
  const { primary400 } = useAppTheme();
  // The white bubble comes second to overlap the gold one. The middle dot at 28.5, 26.5 is the
  // centre of the white bubble without its tail.
  return (
    <Round>
      <Path
        d="M31 27H46A5 5 0 0 1 51 32V40A5 5 0 0 1 46 45V50L40 45H31A5 5 0 0 1 26 40V32A5 5 0 0 1 31 27Z"
        fill={GOLD}
      />
      <Path
        d="M19 16H38A6 6 0 0 1 44 22V31A6 6 0 0 1 38 37H26L19 43V37A6 6 0 0 1 13 31V22A6 6 0 0 1 19 16Z"
        fill="#FFFFFF"
      />
      {[21.5, 28.5, 35.5].map((x) => (
        <Circle key={x} cx={x} cy={26.5} r={2.1} fill={primary400} />
      ))}
    </Round>
  );
}
