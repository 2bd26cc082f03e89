import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { formatNumber, formattedPrice } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CountStepButton, useCountSteps } from '../cart/CountStepButton';
import { useCart } from '../cart/useCart';

/** Renders nothing for a sold-out product, unless it is in the cart. */
export function ShopProductCartControlButton({ product }: { product: ShopProductResponse }) {
  const { shop } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const { bottom } = useSafeAreaInsets();
  const { items, addItem, incItemQuantity, decItemQuantity } = useCart();
  const line = items[product.id];
  const steps = useCountSteps((step) => {
    if (step < 0) return decItemQuantity(product.id);
    return line ? incItemQuantity(product.id) : addItem(product);
  });
  if (!line && !product.quantity) return null;

  const isAtStock = !!line && line.count >= product.quantity;
  const frame = [styles.step, secondary300BC];
  return (
    <View style={[styles.bar, secondary300BC, { paddingBottom: bottom + (line ? 23 : 15) }]}>
      {line ? (
        <View style={sharedLayoutStyles.rowCenterBetween}>
          <CountStepButton step={-1} steps={steps} glyphSize={24} style={frame} />
          <Typography size={18} fontWeight={600} testID="CART_COUNT">
            {`${formatNumber(line.count)}  x  ${formattedPrice(line.price)}`}
          </Typography>
          <CountStepButton
            step={1}
            steps={steps}
            glyphSize={24}
            isAtLimit={isAtStock}
            style={[frame, isAtStock && styles.dimmed]}
          />
        </View>
      ) : (
        <TypographicButton
          isLoading={!!steps.pending}
          isDisabled={!!steps.pending}
          style={styles.add}
          onClick={() => steps.take(1)}
        >
          {shop.addToCart}
        </TypographicButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: 15, paddingHorizontal: layoutPadding, borderTopWidth: 1 },
  add: { minHeight: 50, paddingVertical: 0 },
  step: { width: 42, height: 42, borderWidth: 1, borderRadius: 8 },
  dimmed: { opacity: 0.5 },
});
