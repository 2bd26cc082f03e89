/*
 * Shows one product of an order: the picture with a quantity badge, and beside it the name and the
 * price. It handles no presses, so a parent that needs them wraps it. The name helper is exported
 * so that other code can get the same decoded name.
 */
import { StyleSheet, View } from 'react-native';

import type { ShopOrderProductResponse } from '@/api/shop/orderRecords';
import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { AutoSizeFastImage } from '@/ui/media/images/AutoSizeFastImage';
import { decodeHtml } from '@/ui/text/decodeHtml';

import { QuantityBadge } from '../checkout/badges';

/**
 * Used for the default height as well, which makes the default picture area a square of 75 by 75.
 */
const PICTURE_WIDTH = 75;

export const getOrderedName = ({ product }: ShopOrderProductResponse) => decodeHtml(product.name);

/**
 * The name is decoded before it is put in upper case. The other way round, an entity such as
 * `&nbsp;` would become `&NBSP;`, which HTML does not define.
 */
export function OrderedProduct({ item }: { item: ShopOrderProductResponse }) {
  return (
    <View style={styles.line}>
      <View style={styles.picture}>
        <AutoSizeFastImage
          file={item.product.mainPhoto}
          width={PICTURE_WIDTH}
          defaultHeight={PICTURE_WIDTH}
        />
        <QuantityBadge quantity={item.quantity} />
      </View>
      <View style={styles.facts}>
        <Typography>{getOrderedName(item).toUpperCase()}</Typography>
        <Typography fontWeight={700} textAlign="right" style={styles.price}>
          {formattedPrice(item.price)}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The facts fill the rest of the line, and a short name leaves the price at the bottom, level with
 * the end of the picture. `alignSelf` stops the picture area from stretching when the name is the
 * taller side.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  picture: { alignSelf: 'flex-start', borderRadius: 8, overflow: 'hidden' },
  facts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  price: { fontSize: 22, lineHeight: 28 },
});
