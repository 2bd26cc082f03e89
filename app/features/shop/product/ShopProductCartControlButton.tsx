import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import { layoutPadding } from '@/services/constants/layout';
import { getScreenReaderTexts } from '@/services/locale/screenReaderTexts';
import { useLocale } from '@/services/locale/useLocale';
import { formatNumber, formattedPrice } from '@/services/utils/numberFormats';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useCart } from '../cart/useCart';

type Step = 1 | -1;

/** Puts the product into the cart and changes its count there. Nothing for what is sold out and not in the cart. */
export function ShopProductCartControlButton({ product }: { product: ShopProductResponse }) {
  const { shop } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const { bottom } = useSafeAreaInsets();
  const { items, addItem, incItemQuantity, decItemQuantity } = useCart();
  const line = items[product.id];
  const [lastStep, setLastStep] = useState<Step>();
  const { send, isSending } = useSend((step: Step) => {
    setLastStep(step);
    if (!line) return addItem(product);
    return step > 0 ? incItemQuantity(product.id) : decItemQuantity(product.id);
  });
  if (!line && !product.quantity) return null;

  const renderStep = (step: Step, isAtLimit = false) => (
    <StyledTouchableOpacity
      testID={step > 0 ? 'PLUS_BUTTON' : 'MINUS_BUTTON'}
      accessibilityLabel={getScreenReaderTexts()[step > 0 ? 'increase' : 'decrease']}
      disabled={isSending || isAtLimit}
      onPress={() => void send(step)}
    >
      <View style={[sharedLayoutStyles.center, styles.step, secondary300BC, isAtLimit && styles.dimmed]}>
        {isSending && lastStep === step ? (
          <ActivityIndicator size={24} colorVariant="primary400" />
        ) : (
          <Typography icon={step > 0 ? IconEnum.Plus : IconEnum.Minus} size={24} colorVariant="primary400" />
        )}
      </View>
    </StyledTouchableOpacity>
  );

  return (
    <View style={[styles.bar, secondary300BC, { paddingBottom: bottom + (line ? 23 : 15) }]}>
      {line ? (
        <View style={sharedLayoutStyles.rowCenterBetween}>
          {renderStep(-1)}
          <Typography size={18} fontWeight={600} testID="CART_COUNT">
            {`${formatNumber(line.count)}  x  ${formattedPrice(line.price)}`}
          </Typography>
          {renderStep(1, line.count >= product.quantity)}
        </View>
      ) : (
        <TypographicButton
          isLoading={isSending}
          isDisabled={isSending}
          style={styles.add}
          onClick={() => void send(1)}
        >
          {shop.addToCart}
        </TypographicButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: 15, paddingHorizontal: layoutPadding, borderTopWidth: 1 },
  add: { height: 50, minHeight: 50, paddingVertical: 0 },
  step: { width: 42, height: 42, borderWidth: 1, borderRadius: 8 },
  dimmed: { opacity: 0.5 },
});
