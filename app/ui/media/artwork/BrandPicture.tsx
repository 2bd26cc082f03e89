/*
 * Draws a small logo plate: a pill with a diagonal gradient between two shades of a palette, a
 * white border and a white mark on top. The brand picks one of two records that hold a palette and
 * a path, and the rest of the drawing is common to both. Everything is laid out in a frame of 80
 * by 40 units, so `width` and `height` only scale it.
 */
import Svg, { LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { COLORS, LUNARO_COLORS } from '@/ui/theme/palettes';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { Defs } from './Defs';
import { useGradientId } from './useGradientId';

/**
 * Both marks are drawn around the point 12, 12, and the transform below relies on this: 12 * 1.1 +
 * 26.8 = 40 and 12 * 1.1 + 6.8 = 20 are the middle of the plate. A new mark needs the same frame.
 */
const ARVEL = {
  colors: COLORS,
  mark: 'm12.65 2 10 18.6h-4.1L12 8.4 5.44 20.6H1.36l10-18.6zM9.2 17.6q0-.28.05-.55t.16-.52.26-.49.35-.42.42-.35.49-.26.52-.16.55-.05l.27.01.28.04.26.07.26.1.25.11.24.14.22.17.2.18.18.2q.1.11.17.22l.14.24.12.25.09.26.07.26.04.28.01.27q0 .28-.05.55t-.16.52-.26.49-.35.42-.42.35-.49.26-.52.16-.55.05-.55-.05-.52-.16-.49-.26-.42-.35-.35-.42-.26-.49-.16-.52-.05-.55',
};
const LUNARO = {
  colors: LUNARO_COLORS,
  mark: 'm4.27 6.66.25-.35q.13-.18.27-.34l.29-.33q.14-.16.3-.31l.31-.3.33-.28.34-.27.35-.25.37-.24.37-.22.38-.2.4-.18.4-.16.4-.15.42-.13q.2-.06.42-.1l.42-.1.43-.06.43-.05.43-.03.44-.01.43.01.43.03.43.05.43.07.42.1.42.1.42.13.4.15.4.16.4.19-9.92 15.87-.34-.27-.32-.29-.31-.3-.3-.32q-.15-.16-.28-.33-.14-.16-.27-.34l-.25-.35-.24-.37-.21-.37-.2-.38-.18-.4-.17-.4-.14-.4-.13-.42-.1-.42-.09-.43-.07-.42-.04-.44-.03-.43-.01-.43.01-.43.03-.44.06-.43.07-.42.09-.43.11-.42.13-.4.15-.42.17-.4.18-.39.2-.38.23-.37zm14.01 8.44q.17-.3.3-.63.15-.32.26-.65t.2-.66.16-.69q.07-.34.1-.69.04-.34.06-.7v-.7q-.01-.34-.05-.69T19.2 9l-.16-.68q-.09-.34-.2-.67T18.59 7t-.3-.63-.34-.6-.4-.59l.33-.51.33.27.31.29.3.3.29.32.27.33.26.34.24.35.22.36.21.38.2.38.16.39.16.4.14.4.12.41.1.42.08.42.06.42.04.42.03.43v.43l-.02.42q0 .22-.03.43l-.06.42-.07.42-.1.42-.1.41-.13.4-.15.4-.17.4q-.08.2-.18.39l-.2.37q-.1.19-.22.37l-.23.36-.25.34-.27.34-.28.32q-.14.16-.3.3l-.3.3q-.16.15-.33.28l-.33.27-.35.25-.35.23q-.18.12-.37.22l-.38.2-.38.19-.4.16-.4.15-.4.13-.41.11-.42.1-.42.07-.43.05-.42.03q-.21.02-.43.02h-.42l-.43-.03-.43-.04-.42-.06-.42-.08-.41-.1-.41-.12-.4-.14-.4-.16-.4-.17.33-.52q.34.06.7.1.34.03.69.04h.7l.7-.06.68-.1.68-.17.67-.21q.33-.12.65-.26t.63-.3l.6-.36q.3-.19.57-.4.28-.2.55-.43.26-.23.5-.48.25-.25.48-.51.23-.27.43-.55.21-.28.4-.58z',
};

type BrandPictureProps = { brand: BrandConfigEnum; width?: number; height?: number };

/**
 * A brand's logo on a plate of its colour. The white border separates the plate from a chip of the same colour. The
 * third brand has no logo and uses that of the second.
 */
export function BrandPicture({ brand, width = 40, height = 20 }: BrandPictureProps) {
  const id = useGradientId();
  const { colors, mark } = brand === BrandConfigEnum.Arvel ? ARVEL : LUNARO;
  // Half of the stroke lies outside the rectangle, so the inset of 1.5 keeps it within the frame:
  // 1.5 + 77 + 1.5 = 80. The radius of 18.5 is half of 37, which makes the ends fully round. A
  // size that isn't 2 to 1 leaves empty space and doesn't stretch the logo.
  return (
    <Svg width={width} height={height} viewBox="0 0 80 40">
      <Defs>
        <LinearGradient id={id('plate')} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={colors.primary300} />
          <Stop offset="1" stopColor={colors.primary500} />
        </LinearGradient>
      </Defs>
      <Rect
        x={1.5}
        y={1.5}
        width={77}
        height={37}
        rx={18.5}
        fill={`url(#${id('plate')})`}
        stroke="#FFFFFF"
        strokeWidth={3}
      />
      <Path d={mark} fill="#FFFFFF" transform="translate(26.8 6.8) scale(1.1)" />
    </Svg>
  );
}
