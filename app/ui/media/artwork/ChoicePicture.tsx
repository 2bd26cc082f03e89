/*
 * Draws a pale car in front of two smaller ones, with a row of paint samples below and a magnifier
 * badge.
 */
import { Circle, G } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { CarSideShape } from './CarSide';
import { Badge, Card, Picture } from './pictureParts';

/**
 * The first sample gets the ring and has the colour of the front car, so the two must change
 * together. The samples run from 28 to 28 + 4 * 35 = 168 on a card of 196, which leaves 28 at both
 * ends.
 */
const PAINTS = ['#F4F8FF', '#FF7A72', '#2E3846', '#FFB800', '#69C400'];

export function ChoicePicture() {
  const { primary400, primary500 } = useAppTheme();
  // The front car starts at y = 106 and the others reach down to about 119.5, so it must come
  // after them.
  return (
    <Picture>
      <G transform="translate(16 54) scale(0.42)" opacity={0.9}>
        <CarSideShape color="#2E3846" />
      </G>
      <G transform="translate(178 54) scale(0.42)" opacity={0.9}>
        <CarSideShape color="#FFB800" />
      </G>
      <G transform="translate(20 106) scale(0.8)">
        <CarSideShape color="#F4F8FF" />
      </G>
      <Card x={82} y={250} width={196} height={44} radius={22}>
        {PAINTS.map((paint, index) => (
          <G key={paint}>
            <Circle cx={28 + index * 35} cy={22} r={11} fill={paint} stroke="#D4DAE4" />
            {index === 0 && (
              <Circle cx={28} cy={22} r={15} fill="none" stroke={primary400} strokeWidth={2.5} />
            )}
          </G>
        ))}
      </Card>
      <Badge name="magnifier" x={318} y={46} size={28} color="#FFFFFF" radius={24} background={primary500} />
    </Picture>
  );
}
