/*
 * Draws a phone with a news page in front of two smaller news cards, and a bell badge with a dot.
 * The car shapes, scaled far down, serve as the photos, and bars stand in for the text. The phone
 * is a group of rectangles that one transform moves together, so its parts are placed relative to
 * its corner.
 */
import { Circle, G, Rect } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { CarFrontShape } from './CarFront';
import { CarSideShape } from './CarSide';
import { Badge, Card, Picture, TextBar } from './pictureParts';

export function NewsPicture() {
  const { primary200, primary400, primary500, red300 } = useAppTheme();
  // The phone covers x = 107 to 253 and must come after the cards, whose inner edges it hides by
  // 37 units each: the left one ends at 144 and the right one starts at 216. Its shadow is the
  // same rectangle 7 units lower, so it shows only below the phone. The dot follows the badge
  // because it sits on the badge's rim.
  return (
    <Picture>
      <Card x={34} y={96} width={110} height={96}>
        <Rect x={10} y={10} width={90} height={44} rx={8} fill={primary200} />
        <G transform="translate(18 20) scale(0.19)">
          <CarSideShape color="#FF7A72" />
        </G>
        <TextBar x={10} y={64} width={78} />
        <TextBar x={10} y={77} width={50} />
      </Card>
      <Card x={216} y={148} width={110} height={96}>
        <Rect x={10} y={10} width={90} height={44} rx={8} fill={primary200} />
        <G transform="translate(18 20) scale(0.19)">
          <CarSideShape color="#FFB800" />
        </G>
        <TextBar x={10} y={64} width={70} />
        <TextBar x={10} y={77} width={56} />
      </Card>
      <G transform="translate(107 22)">
        <Rect y={7} width={146} height={276} rx={24} fill="#0B1524" opacity={0.2} />
        <Rect width={146} height={276} rx={24} fill="#1B2433" />
        <Rect x={7} y={7} width={132} height={262} rx={18} fill="#FFFFFF" />
        <Rect x={53} y={13} width={40} height={8} rx={4} fill="#1B2433" />
        <Rect x={17} y={34} width={112} height={104} rx={12} fill="#EAF1FB" />
        <G transform="translate(29 56) scale(0.27)">
          <CarFrontShape color={primary400} />
        </G>
        <TextBar x={17} y={150} width={96} color="#8A93A6" />
        <TextBar x={17} y={164} width={112} />
        <TextBar x={17} y={177} width={74} />
        <Rect x={17} y={198} width={112} height={54} rx={12} fill="#F1F3F8" />
        <Rect x={25} y={206} width={38} height={38} rx={8} fill={primary200} />
        <TextBar x={72} y={212} width={46} />
        <TextBar x={72} y={226} width={34} />
      </G>
      <Badge name="bell" x={260} y={66} size={36} color="#FFFFFF" radius={32} background={primary500} />
      <Circle cx={282} cy={42} r={10} fill={red300} stroke="#FFFFFF" strokeWidth={3} />
    </Picture>
  );
}
