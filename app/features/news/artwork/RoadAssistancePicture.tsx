/*
 * Draws a tall night scene with a wrench badge, the text 24/7 and a van and a car on a road. Later
 * shapes cover earlier ones, so the sky comes first and the vehicles near the end. The road starts
 * at 558, above the sky's lower edge at 600, which leaves no gap between them.
 */
import Svg, { Circle, Path, Rect, Text } from 'react-native-svg';

import { Badge, Glyph } from '@/ui/media/artwork/pictureParts';
import { At, Car, Firs, Hills, Moon, OldCar, Sky, Specks } from '@/ui/media/artwork/scenery';
import { FontEnum } from '@/ui/theme/fonts';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Fills its parent, and is cropped at the edges. */
export function RoadAssistancePicture() {
  // Just these colours follow the theme; the others are fixed for the night.
  const { primary400, primary500, warning } = useAppTheme();
  // `slice` scales the picture until it covers both sides. In a parent of 400 by 800 the scale is
  // 400 / 360, the height becomes about 867, and some 33 are cut off at the top and at the bottom.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 360 780" preserveAspectRatio="xMidYMid slice">
      <Sky name="night" height={600} />
      <Specks count={60} height={440} size={1} />
      <Moon x={66} y={120} />
      <Circle cx={180} cy={216} r={84} fill={primary400} opacity={0.12} />
      <Circle cx={180} cy={216} r={64} fill={primary400} opacity={0.2} />
      <Badge name="wrench" x={180} y={216} size={46} color="#FFFFFF" radius={46} background={primary500} />
      <Text x={180} y={382} textAnchor="middle" fontFamily={FontEnum.Bold} fontSize={84} fill="#FFFFFF">
        24/7
      </Text>
      <At x={0} y={390}>
        <Hills far="#22406A" near="#1A3153" />
        <Firs at={[14, 42, 171, 318, 346]} color="#11223D" />
      </At>
      <Rect y={558} width={360} height={222} fill="#171F2E" />
      <Path d="M6 632H360" stroke="#FFFFFF" strokeOpacity={0.4} strokeWidth={3} strokeDasharray="30 22" />
      <Circle cx={104} cy={521} r={20} fill={warning} opacity={0.25} />
      <Rect x={95} y={517} width={18} height={10} rx={4} fill={warning} />
      <OldCar kind="van" x={94} y={596} scale={0.92} color="#F39222" />
      <Glyph name="wrench" x={62} y={544} size={24} color="#FFFFFF" />
      <Car x={266} y={596} scale={0.42} color={primary400} />
    </Svg>
  );
}
