import type { ReactElement } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { Glyph } from '@/ui/media/artwork/pictureParts';
import { COLORS, LUNARO_COLORS } from '@/ui/theme/palettes';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

const coffeeStar = (
  <>
    <Circle cx={52} cy={46} r={40} fill="#C98B4E" opacity={0.2} />
    <Path
      d="M45 15c-4-5 4-7 0-12m13 12c-4-5 4-7 0-12"
      fill="none"
      stroke="#C98B4E"
      strokeWidth={2.4}
      strokeLinecap="round"
    />
    <Path d="M31 30h42l-6 54H37Z" fill="#EBD9C3" />
    <Path d="M32.4 43h39.2l-3.1 28h-33Z" fill={COLORS.primary400} />
    <Path d="M35 19h34l3 7H32Z" fill="#5B3A22" />
    <Rect x={27} y={25} width={50} height={7} rx={3} fill="#70482A" />
    <Glyph name="star" x={52} y={57} size={24} color="#FFD45C" />
  </>
);

const giftCards = (
  <>
    <Circle cx={52} cy={46} r={40} fill={LUNARO_COLORS.primary400} opacity={0.2} />
    <Rect
      x={14}
      y={20}
      width={72}
      height={46}
      rx={7}
      fill={LUNARO_COLORS.primary300}
      transform="rotate(-14 50 43)"
    />
    <G transform="rotate(5 58 53)">
      <Rect x={22} y={30} width={72} height={46} rx={7} fill={LUNARO_COLORS.primary500} />
      <Path d="M43 37a10 10 0 1 0 6 15 9 9 0 0 1-6-15Z" fill="#FFFFFF" />
      <Rect x={30} y={64} width={34} height={4} rx={2} fill="#FFFFFF" opacity={0.6} />
      <Glyph name="star" x={80} y={44} size={16} color="#FFD45C" />
    </G>
  </>
);

const drawings: Partial<Record<BrandConfigEnum, ReactElement>> = {
  [BrandConfigEnum.Arvel]: coffeeStar,
  [BrandConfigEnum.Lunaro]: giftCards,
};

export function PrivilegeCover({ brand }: { brand: BrandConfigEnum }) {
  const drawing = drawings[brand];
  if (!drawing) return null;
  return (
    <Svg width={100} height={86} viewBox="0 0 100 86" testID={`PRIVILEGE_COVER.${brand}`}>
      {drawing}
    </Svg>
  );
}
