import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import { ShopProductResponseTabsEnum } from '@/api/shop/enumerations';
import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { ShopPrevPriceText } from '../ShopPrevPriceText';

const { TopMonth, TopWeek } = ShopProductResponseTabsEnum;

export const isPopular = ({ tabs }: ShopProductResponse) =>
  !!tabs?.some((tab) => tab === TopMonth || tab === TopWeek);

export function PopularBadge({ style }: { style?: StyleProp<ViewStyle> }) {
  const { primary400 } = useAppTheme();
  return (
    <View style={[sharedLayoutStyles.center, styles.badge, { backgroundColor: primary400 }, style]}>
      <Typography icon={IconEnum.Fire} size={18} colorVariant="white" />
    </View>
  );
}

export function ProductPrice({ product, ...text }: { product: ShopProductResponse } & TypographyProps) {
  const { price, oldPrice } = product;
  return (
    <Typography fontWeight={700} textAlign="right" {...text}>
      {!!oldPrice && oldPrice !== price && <ShopPrevPriceText value={oldPrice} />}
      {formattedPrice(price)}
    </Typography>
  );
}

const styles = StyleSheet.create({ badge: { width: 28, height: 28, borderRadius: 14 } });
