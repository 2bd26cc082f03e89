import Svg, { Path, Rect } from 'react-native-svg';

import { Badge, Card } from '@/ui/media/artwork/pictureParts';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const DAYS = Array.from({ length: 15 }, (_, day) => ({
  x: 12 + (day % 5) * 19,
  y: 38 + Math.floor(day / 5) * 19,
}));
const EVENT_DAYS = [3, 6, 10];

export function CalendarPicture() {
  const { primary400, warning } = useAppTheme();
  return (
    <Svg width={130} height={124} viewBox="0 0 130 124">
      <Card x={2} y={8} width={114} height={102}>
        <Path d="M0 28V14A14 14 0 0 1 14 0H100A14 14 0 0 1 114 14V28Z" fill={primary400} />
        <Path d="M30 -4V10M84 -4V10" stroke="#FFFFFF" strokeWidth={6} strokeLinecap="round" />
        {DAYS.map((place, day) => (
          <Rect
            key={day}
            {...place}
            width={14}
            height={14}
            rx={4}
            fill={EVENT_DAYS.includes(day) ? primary400 : '#DFE4EC'}
          />
        ))}
      </Card>
      <Badge name="star" x={108} y={99} size={24} color="#FFFFFF" radius={20} background={warning} />
    </Svg>
  );
}
