/*
 * Renders a special offer as a colored tile that opens a product or a filtered product list. The
 * offer's color code selects a theme color, whose name then selects the text color. A new code
 * therefore needs an entry in the background table, and a new background needs one in the text
 * table.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ShopSpecialOfferResponse } from '@/api/shop/ShopSpecialOffersApi';
import { navigateTo } from '@/navigation/navigationRef';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { getTileShape } from '@/ui/kit/cards/getTileShape';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { COLORS } from '@/ui/theme/palettes';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { DefaultProductPicture } from './shopPictures';
import { getRootCategoryIds } from '../filterState/filterConversions';

/**
 * `as const` keeps the color names literal, so TypeScript can check them as keys of the theme and
 * of the text colors.
 */
const backgrounds = new Map([
  ['RED', 'red200'],
  ['GREEN', 'green200'],
  ['MAIN', 'primary500'],
] as const);

/** Not from the theme: the red and green backgrounds are equally bright in both themes. */
const textColors = {
  red200: COLORS.primaryTextColor,
  green200: COLORS.primaryTextColor,
  primary500: '#FFFFFF',
  secondary300: undefined,
};

function openOffer({ shopProductId, filters }: ShopSpecialOfferResponse) {
  // A product id takes priority, and the offer's filters are then ignored.
  if (shopProductId) return navigateTo('ProductDetails', { productId: shopProductId });
  // The ids are rewritten only if the offer has `rootCategoryIds`. They then become strings and
  // include `rootCategoryId`: [6, 7] with 7 gives ['6', '7']. Otherwise the filters pass
  // unchanged, even when undefined.
  const rootCategoryIds = filters?.rootCategoryIds && getRootCategoryIds(filters);
  return navigateTo('ProductsList', { filters: rootCategoryIds ? { ...filters, rootCategoryIds } : filters });
}

export function ShopSpecialOffersCard({ offer }: { offer: ShopSpecialOfferResponse }) {
  const { shop } = useLocale().translations;
  const theme = useAppTheme();
  // The cast only satisfies the key type of the map. An unknown or missing code finds nothing and
  // gets the neutral background.
  const background = backgrounds.get(offer.color as 'RED') ?? 'secondary300';
  // Undefined for the neutral background, which sets no explicit text color.
  const color = textColors[background];
  const picture = offer.image?.fullUrlOriginal;
  // `void` discards the logger's result, because React would take a returned value for a cleanup
  // function.
  useEffect(() => void aLogger.debug('Special offer', offer));
  return (
    <StyledTouchableOpacity
      style={[styles.card, { backgroundColor: theme[background] }]}
      onPress={() => openOffer(offer)}
    >
      <View style={[styles.ring, { borderColor: theme.commonIcon }]} />
      <View style={styles.picture}>
        {picture ? (
          <ResizableImage file={picture} contentFit="contain" style={StyleSheet.absoluteFill} />
        ) : (
          <DefaultProductPicture />
        )}
      </View>
      <Typography size={20} fontWeight={700} color={color}>
        {offer.title || shop.specialOffers}
      </Typography>
      <Typography size={14} color={color} style={styles.text}>
        {offer.text}
      </Typography>
    </StyledTouchableOpacity>
  );
}

/**
 * The ring is a circle because its radius of 60 is half its size of 120. The picture reaches past
 * the right and bottom edges, and the text is held to 60% of the width to leave it room.
 */
const styles = StyleSheet.create({
  card: { ...getTileShape(150), gap: 4, padding: 16 },
  text: { width: '60%' },
  ring: {
    position: 'absolute',
    right: 8,
    bottom: -16,
    width: 120,
    height: 120,
    borderWidth: 1,
    borderRadius: 60,
  },
  picture: {
    position: 'absolute',
    right: -30,
    bottom: -50,
    width: 160,
    height: 160,
    transform: [{ rotate: '-20deg' }],
  },
});
