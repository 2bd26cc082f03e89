import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';

import { shopSharedStyles } from '../shopSharedStyles';
import { useShopThemedStyles } from '../useShopThemedStyles';

function PictureBadge({ text, corner }: { text: string; corner: ViewStyle }) {
  const { badgeContainer } = useShopThemedStyles();
  return (
    <View style={[badgeContainer, corner]}>
      <Typography size={14} colorVariant="white" style={shopSharedStyles.badgeText}>
        {text}
      </Typography>
    </View>
  );
}

export const QuantityBadge = ({ quantity }: { quantity: number }) => (
  <PictureBadge text={`x${quantity}`} corner={styles.bottom} />
);

export const DiscountBadge = ({ discount }: { discount: number }) => (
  <PictureBadge text={`-${discount}%`} corner={styles.top} />
);

const styles = StyleSheet.create({ top: { top: 2, right: 2 }, bottom: { bottom: 2, right: 2 } });
