import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import { UXTapZone } from '@/services/constants/layout';
import { getScreenReaderTexts } from '@/services/locale/screenReaderTexts';
import { formatNumber } from '@/services/utils/numberFormats';
import { getValueIfTruthy } from '@/services/utils/values';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useCart } from './useCart';
import { getCartCheckQueryKey } from '../queries/keys';

type Step = 1 | -1;

interface CountControlProps {
  line: ShopCartProductResponse;
  isOverflowing: boolean;
}

/** Minus, count and plus of a cart line. From more than the stock, minus goes straight down to it. */
export function CountControl({ line: { id, count, product }, isOverflowing }: CountControlProps) {
  const { primary400 } = useAppTheme();
  const { commonBackground } = useThemedStyles();
  const { cartId, incItemQuantity, decItemQuantity } = useCart();
  const [lastStep, setLastStep] = useState<Step>();
  const { send, isSending } = useSend(
    (step: Step) => {
      setLastStep(step);
      if (step > 0) return incItemQuantity(id);
      return decItemQuantity(id, getValueIfTruthy(product.quantity, isOverflowing));
    },
    { refreshes: [getCartCheckQueryKey(cartId)] },
  );

  const renderButton = (step: Step, isAtLimit = false) => (
    <StyledTouchableOpacity
      testID={step > 0 ? 'PLUS_BUTTON' : 'MINUS_BUTTON'}
      accessibilityLabel={getScreenReaderTexts()[step > 0 ? 'increase' : 'decrease']}
      disabled={isSending || isAtLimit}
      hitSlop={UXTapZone}
      style={[sharedLayoutStyles.center, styles.button]}
      onPress={() => void send(step)}
    >
      {isSending && lastStep === step ? (
        <ActivityIndicator size={GLYPH_SIZE} color={primary400} />
      ) : (
        <Typography
          icon={step > 0 ? IconEnum.Plus : IconEnum.Minus}
          size={GLYPH_SIZE}
          colorVariant={isAtLimit ? 'SecondaryText' : 'primary400'}
        />
      )}
    </StyledTouchableOpacity>
  );

  return (
    <View style={[sharedLayoutStyles.rowCenter, commonBackground, styles.control]}>
      {renderButton(-1)}
      <Typography
        size={18}
        textAlign="center"
        colorVariant={isOverflowing ? 'red300' : undefined}
        testID="ITEM_COUNT"
        style={styles.count}
      >
        {formatNumber(count)}
      </Typography>
      {renderButton(1, isOverflowing || count >= product.quantity)}
    </View>
  );
}

const GLYPH_SIZE = 20;

const styles = StyleSheet.create({
  control: { borderRadius: 18 },
  button: { width: 36, height: 36 },
  count: { minWidth: 28 },
});
