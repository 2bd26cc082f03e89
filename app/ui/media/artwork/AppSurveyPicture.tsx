import { G, Rect } from 'react-native-svg';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { Badge, Card, Glyph, Picture, TextBar } from './pictureParts';

const ANSWERS = [104, 146, 188];

export function AppSurveyPicture() {
  const { primary400, primary500 } = useAppTheme();
  return (
    <Picture>
      <G transform="translate(107 22)">
        <Rect y={7} width={146} height={276} rx={24} fill="#0B1524" opacity={0.2} />
        <Rect width={146} height={276} rx={24} fill="#1B2433" />
        <Rect x={7} y={7} width={132} height={262} rx={18} fill="#FFFFFF" />
        <Rect x={53} y={13} width={40} height={8} rx={4} fill="#1B2433" />
        <TextBar x={28} y={44} width={90} color="#8A93A6" />
        <TextBar x={43} y={58} width={60} />
        {ANSWERS.map((y, index) => (
          <G key={y}>
            <Rect x={17} y={y} width={112} height={32} rx={16} fill={index === 1 ? primary400 : '#F1F3F8'} />
            <TextBar x={34} y={y + 13} width={70 - index * 12} color={index === 1 ? '#FFFFFF' : undefined} />
          </G>
        ))}
        <Rect x={41} y={242} width={64} height={10} rx={5} fill="#E1E4EC" />
      </G>
      <Card x={30} y={196} width={122} height={44} radius={22}>
        {[24, 43, 62, 81, 100].map((x) => (
          <Glyph key={x} name="star" x={x} y={22} size={20} color={x < 100 ? '#FFB800' : '#E1E4EC'} />
        ))}
      </Card>
      <Badge name="smile" x={264} y={84} size={52} color="#FFFFFF" radius={36} background={primary500} />
    </Picture>
  );
}
