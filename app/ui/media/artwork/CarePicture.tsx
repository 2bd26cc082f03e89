/*
 * Draws a checklist card with a wrench and a star badge above a car.
 */
import { Circle, G } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { CarSideShape } from './CarSide';
import { Badge, Card, Glyph, Picture, TextBar } from './pictureParts';

/**
 * Vertical centre and bar width of each row. The centre is also the React key, so it must differ
 * between rows. A bar starts 3 units above it: 26 gives 23.
 */
const ROWS = [
  [26, 62],
  [50, 78],
  [74, 50],
] as const;

export function CarePicture() {
  const { primary400, primary500, green200 } = useAppTheme();
  // At 0.77 the car's 400 units become 308, so it spans x = 26 to 334.
  return (
    <Picture>
      <Card x={62} y={34} width={142} height={100}>
        {ROWS.map(([y, width]) => (
          <G key={y}>
            <Circle cx={24} cy={y} r={9} fill={green200} />
            <Glyph name="check" x={24} y={y} size={10} color="#FFFFFF" />
            <TextBar x={42} y={y - 3} width={width} />
          </G>
        ))}
      </Card>
      <Badge name="wrench" x={250} y={92} size={40} color="#FFFFFF" radius={38} background={primary500} />
      <Badge name="star" x={296} y={48} size={17} color={primary400} radius={15} background="#FFFFFF" />
      <G transform="translate(26 154) scale(0.77)">
        <CarSideShape color="#F4F8FF" />
      </G>
    </Picture>
  );
}
