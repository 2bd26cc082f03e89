/*
 * Shows the count of a cart line between a minus and a plus button. Both buttons share one `steps`
 * object, so a step that is on its way blocks the other button too. The displayed count comes from
 * the `line` prop, not from local state.
 */
import { StyleSheet, View } from 'react-native';

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import { UXTapZone } from '@/services/constants/layout';
import { formatNumber } from '@/services/utils/numberFormats';
import { getValueIfTruthy } from '@/services/utils/values';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CountStepButton, useCountSteps } from './CountStepButton';
import { useCart } from './useCart';
import { getCartCheckQueryKey } from '../queries/keys';

interface CountControlProps {
  line: ShopCartProductResponse;
  isOverflowing: boolean;
}

/** If the count exceeds the stock, minus sets it to the quantity in stock. */
export function CountControl({ line: { id, count, product }, isOverflowing }: CountControlProps) {
  const { commonBackground } = useThemedStyles();
  const { cartId, incItemQuantity, decItemQuantity } = useCart();
  // With 5 in the cart and 3 in stock, minus passes 3 as the target count. The key of the cart
  // check is listed for a refresh, since `isOverflowing` depends on the count that a step changes.
  const steps = useCountSteps(
    (step) =>
      step > 0 ? incItemQuantity(id) : decItemQuantity(id, getValueIfTruthy(product.quantity, isOverflowing)),
    [getCartCheckQueryKey(cartId)],
  );
  // `as const` keeps `glyphSize` as the literal 20. As a plain number it would not fit the type of
  // `CountStepButton`.
  const button = { steps, glyphSize: 20, hitSlop: UXTapZone, style: styles.button } as const;

  // Only plus has a limit: at 3 of 3 it is disabled, while minus still works.
  return (
    <View style={[sharedLayoutStyles.rowCenter, commonBackground, styles.control]}>
      <CountStepButton {...button} step={-1} />
      <Typography
        size={18}
        textAlign="center"
        colorVariant={isOverflowing ? 'red300' : undefined}
        testID="ITEM_COUNT"
        style={styles.count}
      >
        {formatNumber(count)}
      </Typography>
      <CountStepButton {...button} step={1} isAtLimit={isOverflowing || count >= product.quantity} />
    </View>
  );
}

/**
 * The minimum width keeps the buttons in place when the count goes from 9 to 10.
 */
const styles = StyleSheet.create({
  control: { borderRadius: 18 },
  button: { width: 36, height: 36 },
  count: { minWidth: 28 },
});
