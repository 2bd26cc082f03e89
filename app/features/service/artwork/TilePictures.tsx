import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { Card, Glyph, TextBar } from '@/ui/media/artwork/pictureParts';

/** Not from the theme, because the tiles have the same colours in all themes. */
const BLUE = '#2F6FDB';
const TEAL = '#3E97AD';
const YELLOW = '#FFD24A';
const SHADE = { fill: '#0B1524', opacity: 0.14 };

const PRICE_TAG = 'M0 -48L28 -22V36Q28 46 18 46H-18Q-28 46 -28 36V-22Z';

export function PercentPicture() {
  return (
    <Svg width={100} height={124} viewBox="0 0 100 124">
      <Path d={PRICE_TAG} fill={YELLOW} transform="translate(42 60) rotate(26) scale(0.86)" />
      <G transform="translate(60 62) rotate(-10)">
        <Path d={PRICE_TAG} {...SHADE} transform="translate(0 5)" />
        <Path d={PRICE_TAG} fill="#FFFFFF" />
        <Circle cy={-30} r={4} fill={BLUE} />
        <G fill="none" stroke={BLUE} strokeWidth={5} strokeLinecap="round">
          <Circle cx={-10} cy={-1} r={6} />
          <Circle cx={10} cy={25} r={6} />
          <Path d="M13 -6L-13 30" />
        </G>
      </G>
      <Glyph name="star" x={12} y={16} size={16} color="#FFFFFF" />
    </Svg>
  );
}

export function InfoPicture() {
  return (
    <Svg width={100} height={90} viewBox="0 0 100 90">
      <Rect x={4} y={31} width={86} height={52} rx={6} {...SHADE} />
      <Rect x={4} y={27} width={86} height={52} rx={6} fill={TEAL} />
      <Path d="M47 28Q30 17 10 22V71Q30 67 47 76Z" fill="#FFFFFF" />
      <Path d="M47 28Q64 17 84 22V71Q64 67 47 76Z" fill="#EEF3F9" />
      <Path
        d="M17 34Q29 32 40 38M17 45Q29 43 40 49M17 56Q25 55 32 57M54 49Q65 43 77 45M54 60Q65 54 77 56"
        fill="none"
        stroke="#C3CAD5"
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Circle cx={76} cy={20} r={16} fill={BLUE} />
      <Path d="M76 12V12.1M76 19V28" stroke="#FFFFFF" strokeWidth={4.5} strokeLinecap="round" />
    </Svg>
  );
}

export function DocumentPicture() {
  return (
    <Svg width={80} height={88} viewBox="0 0 80 88">
      <G transform="rotate(8 40 44)">
        <Card x={10} y={10} width={56} height={66} radius={8}>
          <Rect x={16} y={-5} width={24} height={11} rx={4} fill={BLUE} />
          {[20, 35, 50].map((y) => (
            <G key={y}>
              <Glyph name="check" x={14} y={y} size={12} color={TEAL} />
              <TextBar x={24} y={y - 3} width={y === 35 ? 17 : 24} />
            </G>
          ))}
        </Card>
      </G>
    </Svg>
  );
}
