/*
 * Draws one product line of the cart: picture, name, stock note, price and a control for the
 * count. The result of the cart check decides the variant: a disabled line is faded and offers
 * only deletion, an overflowing one keeps the count control and stresses the stock. Edits go
 * through the operations of `useCart`, so the line holds no count of its own.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { UXTapZone, layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { decodeHtml } from '@/ui/text/decodeHtml';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CountControl } from './CountControl';
import { useCart } from './useCart';
import type { ShopCartFindings } from '../queries/cartQueries';
import { shopSharedStyles } from '../shopSharedStyles';

/**
 * The picture scales with the layout: a width of 343 gives a side of 100.
 */
const PICTURE_SIDE = layoutWidth / 3.43;

interface CartItemProps extends ShopCartProductResponse {
  /** Results of the cart check for this line. */
  validationData?: ShopCartFindings;
}

/**
 * The fields of the line arrive as separate props, so `memo` compares them one by one, and `line`
 * gathers them again for `CountControl`. That object is new on each render.
 */
export const CartItem = memo(function CartItem({ validationData, ...line }: CartItemProps) {
  const { common, formatString, shop } = useLocale().translations;
  const { altBackground, red300BG } = useThemedStyles();
  const navigation = useAppNavigation();
  const { send: remove } = useSend(useCart().removeItem);
  const { id, price, product } = line;
  const isDisabled = !!validationData?.disabled;
  const isOverflowing = !!validationData?.overflow;
  // A disabled line comes first, then an empty stock. With a quantity of 3 this is `false`, and
  // the text below falls back to the available quantity.
  const unavailableText = isDisabled ? shop.cart.disabled : !product.quantity && shop.outOfStock;
  // `undefined` leaves the colour to `Typography`. It is used when the count exceeds the stock,
  // together with the bold weight, but red wins if there is an `unavailableText`.
  const stockColor = isOverflowing ? undefined : 'SecondaryText';

  // The id of a cart line is the product id, so it serves for the details screen and for removal
  // alike. Names may contain HTML entities, and they are decoded before the change to upper case,
  // which could break an entity such as `&nbsp;`.
  return (
    <View
      testID={`CART_ITEM_${id}`}
      style={[shopSharedStyles.surface, altBackground, styles.line, isDisabled && styles.disabled]}
    >
      <ResizableImage file={product.mainPhoto} contentFit="contain" style={styles.picture} />
      <View style={[sharedLayoutStyles.flex, styles.facts]}>
        <StyledTouchableOpacity onPress={() => navigation.navigate('ProductDetails', { productId: id })}>
          <Typography testID="ITEM_IN_CART_TITLE">{decodeHtml(product.name).toUpperCase()}</Typography>
        </StyledTouchableOpacity>
        <Typography
          size={14}
          fontWeight={isOverflowing ? 700 : 400}
          colorVariant={unavailableText ? 'red300' : stockColor}
        >
          {unavailableText || formatString(shop.cart.available, product.quantity)}
        </Typography>
        <Spacer />
        <View style={[sharedLayoutStyles.rowCenter, styles.bottom]}>
          {isDisabled ? (
            <StyledTouchableOpacity
              hitSlop={UXTapZone}
              style={[styles.pill, red300BG]}
              onPress={() => void remove(id)}
            >
              <Typography size={14} colorVariant="white">
                {common.delete}
              </Typography>
            </StyledTouchableOpacity>
          ) : (
            <CountControl line={line} isOverflowing={isOverflowing} />
          )}
          <Typography size={20} fontWeight={700} textAlign="right" testID="ITEM_PRICE" style={styles.price}>
            {formattedPrice(price)}
          </Typography>
        </View>
      </View>
    </View>
  );
});

/**
 * If the price does not fit beside the control, it wraps to the next row. As it grows to fill the
 * row and aligns its text to the right, it stays at the right edge in both cases.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12, borderRadius: 16 },
  disabled: { opacity: 0.7 },
  picture: { width: PICTURE_SIDE, height: PICTURE_SIDE, borderRadius: 12, overflow: 'hidden' },
  facts: { gap: 4 },
  bottom: { flexWrap: 'wrap', gap: 4 },
  pill: { paddingHorizontal: 16, paddingVertical: 6, borderRadius: 16 },
  price: { flexGrow: 1 },
});
