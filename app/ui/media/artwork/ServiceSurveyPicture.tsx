/*
 * Draws a clipboard with three rated lines, two badges and a car in front.
 */
import { G, Rect } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { CarSideShape } from './CarSide';
import { Badge, Card, Glyph, Picture, TextBar } from './pictureParts';

/**
 * Vertical centre, bar width and number of gold stars of each row. In the second row the bar
 * starts at 96 - 20 = 76, the stars 0 to 3 are gold, and star 4 is grey because 4 < 4 is false.
 */
const MARKS = [
  [56, 84, 5],
  [96, 62, 4],
  [136, 74, 5],
] as const;

export function ServiceSurveyPicture() {
  const { primary400, primary500 } = useAppTheme();
  // The car comes last and overlaps the card from y = 182 on. The lowest stars end at 30 + 136 + 9
  // = 175, just above it.
  return (
    <Picture>
      <Card x={96} y={30} width={168} height={190}>
        <Rect x={50} y={-9} width={68} height={24} rx={10} fill="#2E3846" />
        {MARKS.map(([y, width, stars]) => (
          <G key={y}>
            <TextBar x={20} y={y - 20} width={width} />
            {[0, 1, 2, 3, 4].map((star) => (
              <Glyph
                key={star}
                name="star"
                x={28 + star * 20}
                y={y}
                size={18}
                color={star < stars ? '#FFB800' : '#E1E4EC'}
              />
            ))}
          </G>
        ))}
      </Card>
      <Badge name="wrench" x={274} y={92} size={34} color="#FFFFFF" radius={32} background={primary500} />
      <Badge name="check" x={88} y={74} size={18} color={primary400} radius={18} background="#FFFFFF" />
      <G transform="translate(44 182) scale(0.68)">
        <CarSideShape color="#F4F8FF" />
      </G>
    </Picture>
  );
}
