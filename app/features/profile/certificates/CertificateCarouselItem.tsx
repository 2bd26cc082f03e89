import { View, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { Defs } from '@/ui/media/artwork/Defs';
import { Glyph } from '@/ui/media/artwork/pictureParts';
import { useGradientId } from '@/ui/media/artwork/useGradientId';

/** Highest amount with the "small" design. */
export const SMALL_NOMINAL = 3000;
export const LARGE_NOMINAL = 5000;

export interface CardSize {
  cardWidth: number;
  cardHeight: number;
}

const designs = {
  small: { from: '#5AA2FF', to: '#1F55C4', accent: '#FFFFFF' },
  large: { from: '#46506A', to: '#141926', accent: '#F2C96B' },
};

export function CertificateCarouselItem({
  amount,
  cardWidth: width,
  cardHeight: height,
  style,
}: CardSize & { amount: number; style?: StyleProp<ViewStyle> }) {
  const id = useGradientId()('card');
  const { from, to, accent } = amount <= SMALL_NOMINAL ? designs.small : designs.large;

  return (
    <View style={[{ width, height }, style]}>
      <Svg width={width} height={height} viewBox="0 0 200 126">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={from} />
            <Stop offset="1" stopColor={to} />
          </LinearGradient>
        </Defs>
        <Rect width={200} height={126} rx={10} fill={`url(#${id})`} />
        <Path d="M0 74C56 100 116 30 200 52V70C122 50 66 114 0 86Z" fill="#FFFFFF" opacity={0.12} />
        <Path d="M156 0V126M0 36H200" stroke={accent} strokeWidth={7} opacity={0.85} />
        <Path
          d="M156 36C136 4 116 26 156 36C196 26 176 4 156 36L140 60M156 36L172 60"
          fill="none"
          stroke={accent}
          strokeWidth={4}
          strokeLinecap="round"
        />
        <Circle cx={30} cy={36} r={18} fill={accent} />
        <Glyph name="wrench" x={30} y={36} size={19} color={to} />
      </Svg>
      <Typography fontWeight={600} colorVariant="white" style={styles.amount}>
        {formattedPrice(amount)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ amount: { position: 'absolute', left: 6, bottom: 4 } });
