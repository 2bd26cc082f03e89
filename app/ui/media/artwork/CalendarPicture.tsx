/*
 * Draws a tilted calendar page with a coloured header and a grid of twelve days, one of them in
 * the accent colour.
 */
import Svg, { G, Path, Rect } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { Card } from './pictureParts';

const DAYS = Array.from({ length: 12 }, (_, day) => day);
/**
 * Counts from 0 in rows of four: 6 % 4 = 2 and floor(6 / 4) = 1 give the third column of the
 * second row, at 36, 37 on the card.
 */
const MARKED_DAY = 6;

/** For the corner of a `BigCard`. */
export function CalendarPicture() {
  const { primary400 } = useAppTheme();
  // The rotation turns about 42, 44, the centre of both the card and the drawing.
  return (
    <Svg width={84} height={88}>
      <G transform="rotate(8 42 44)">
        <Card x={8} y={12} width={68} height={64} radius={10}>
          <Path d="M0 18V10A10 10 0 0 1 10 0H58A10 10 0 0 1 68 10V18Z" fill={primary400} />
          <Path d="M19 -4V6M49 -4V6" stroke="#8A93A6" strokeWidth={4} strokeLinecap="round" />
          {DAYS.map((day) => (
            <Rect
              key={day}
              x={8 + (day % 4) * 14}
              y={25 + Math.floor(day / 4) * 12}
              width={10}
              height={8}
              rx={2.5}
              fill={day === MARKED_DAY ? primary400 : '#D4DAE4'}
            />
          ))}
        </Card>
      </G>
    </Svg>
  );
}
