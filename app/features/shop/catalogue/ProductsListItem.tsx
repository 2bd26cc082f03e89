import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import { navigateTo } from '@/navigation/navigationRef';
import { layoutPadding, layoutWidth, screenWidth, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { decodeHtml } from '@/ui/text/decodeHtml';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { isPopular, PopularBadge, ProductPrice } from './productParts';
import { useCart } from '../cart/useCart';

export const productItemWidth = screenWidth / 2;

const PICTURE_HEIGHT = 160;
const BUTTON_SIZE = 32;

type ProductsListItemProps = { product: ShopProductResponse; testID?: string };

export const ProductsListItem = memo(function ProductsListItem({ product, testID }: ProductsListItemProps) {
  const { shop } = useLocale().translations;
  const { id, name, mainPhoto, quantity, vendorCode } = product;
  return (
    <View testID={testID} style={styles.tile}>
      <StyledTouchableOpacity onPress={() => navigateTo('ProductDetails', { productId: id })}>
        <ResizableImage file={mainPhoto} contentFit="contain" style={styles.picture}>
          {isPopular(product) && <PopularBadge style={styles.popular} />}
          {!quantity && (
            <View testID="SOLD_OUT" style={[StyleSheet.absoluteFill, sharedLayoutStyles.center, styles.veil]}>
              <Typography
                icon={IconEnum.Warning}
                size={null}
                colorVariant="SecondaryText"
                style={styles.warning}
              />
              <Typography size={16} textAlign="center" fontWeight={700} colorVariant="SecondaryText">
                {shop.outOfStock}
              </Typography>
            </View>
          )}
        </ResizableImage>
        <View style={styles.texts}>
          <View style={[sharedLayoutStyles.rowCenter, styles.priceRow]}>
            <Typography size={10} numberOfLines={1} colorVariant="primary300" style={sharedLayoutStyles.flex}>
              {vendorCode || `ID: ${id}`}
            </Typography>
            <ProductPrice product={product} size={14} />
          </View>
          <Typography size={14} numberOfLines={2} style={[styles.name, !!quantity && styles.besideButton]}>
            {decodeHtml(name)}
          </Typography>
        </View>
      </StyledTouchableOpacity>
      {!!quantity && <TileCartButton product={product} />}
    </View>
  );
});

/** Must be a sibling of the tile's button: HTML does not allow a button inside a button. */
function TileCartButton({ product }: { product: ShopProductResponse }) {
  const { shop } = useLocale().translations;
  const { primary400BC } = useThemedStyles();
  const { items, addItem, removeItem } = useCart();
  const isInCart = !!items[product.id];
  const { send, isSending } = useSend(() => (isInCart ? removeItem(product.id) : addItem(product)));
  return (
    <StyledTouchableOpacity
      accessibilityLabel={isInCart ? shop.deleteFromCart : shop.addToCart}
      aria-busy={isSending}
      hitSlop={UXTapZone}
      style={[sharedLayoutStyles.center, styles.button, primary400BC]}
      onPress={() => void send()}
    >
      {isSending ? (
        <ActivityIndicator size={20} colorVariant="primary400" />
      ) : (
        <Typography
          icon={isInCart ? IconEnum.Mark : IconEnum.Cart}
          size={24}
          colorVariant="primary400"
          testID="CART_ICON"
        />
      )}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { width: productItemWidth, alignSelf: 'flex-start' },
  picture: { height: PICTURE_HEIGHT, marginHorizontal: layoutPadding, borderRadius: 16 },
  popular: { position: 'absolute', left: 10, bottom: 10 },
  veil: { backgroundColor: '#FFFFFFB3' },
  // Shrinks when the system font is large, because the picture has a fixed height.
  warning: { flexShrink: 1, minHeight: 0, fontSize: layoutWidth / 4 },
  texts: { gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
  priceRow: { gap: 4 },
  name: { minHeight: 40 },
  besideButton: { marginRight: BUTTON_SIZE + 4 },
  button: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderWidth: 1,
    borderRadius: 8,
  },
});
