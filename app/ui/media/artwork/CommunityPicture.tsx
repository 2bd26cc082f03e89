/*
 * Draws three people behind a car, linked by a dotted arc, with two speech bubbles and a heart
 * badge.
 */
import { G, Path } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { CarSideShape } from './CarSide';
import { Badge, Card, Glyph, Person, Picture, TextBar } from './pictureParts';

export function CommunityPicture() {
  const { primary400, primary500, red300 } = useAppTheme();
  // The order sets the depth. The arc comes first, since its ends at 86, 142 and 274, 142 belong
  // behind the outer people, and the car follows the people to stand in front of them. The tail of
  // a bubble starts 2 units inside its card, at 44 of 46 and at 42 of 44, so that no gap shows
  // between them.
  return (
    <Picture>
      <Path
        d="M86 142C120 96 146 88 180 90S244 96 274 142"
        fill="none"
        stroke="#FFFFFF"
        strokeOpacity={0.7}
        strokeWidth={2.5}
        strokeDasharray="2 8"
        strokeLinecap="round"
      />
      <Card x={34} y={36} width={104} height={46} radius={16}>
        <Path d="M30 44L34 60L50 44Z" fill="#FFFFFF" />
        <TextBar x={16} y={14} width={70} />
        <TextBar x={16} y={26} width={46} />
      </Card>
      <Card x={240} y={52} width={72} height={44} radius={16}>
        <Path d="M34 42L44 58L50 42Z" fill="#FFFFFF" />
        <Glyph name="heart" x={24} y={22} size={20} color={red300} />
        <Glyph name="heart" x={48} y={22} size={20} color={red300} />
      </Card>
      <Person x={80} y={150} radius={38} skin="#F2C5A0" hair="#5A3A28" shirt="#FFB800" />
      <Person x={280} y={152} radius={38} skin="#E0A97F" hair="#20242D" shirt="#69C400" />
      <Person x={180} y={108} radius={48} skin="#F6D0B1" hair="#8A4B2A" shirt={primary500} />
      <G transform="translate(52 188) scale(0.64)">
        <CarSideShape color="#F4F8FF" />
      </G>
      <Badge name="heart" x={222} y={68} size={16} color="#FFFFFF" radius={15} background={primary400} />
    </Picture>
  );
}
