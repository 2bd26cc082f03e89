import { StyleSheet, View } from 'react-native';

import type { ShopSpecialOfferResponse } from '@/api/shop/ShopSpecialOffersApi';
import { navigateTo } from '@/navigation/navigationRef';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { DefaultProductPicture } from './shopPictures';

const backgrounds = new Map([
  ['RED', 'red200'],
  ['GREEN', 'green200'],
  ['MAIN', 'primary500'],
] as const);

function openOffer({ shopProductId, filters }: ShopSpecialOfferResponse) {
  if (shopProductId) return navigateTo('ProductDetails', { productId: shopProductId });
  const { rootCategoryId: single, rootCategoryIds: list } = filters ?? {};
  const isMissing = single && list && !list.map(String).includes(String(single));
  return navigateTo('ProductsList', {
    filters: isMissing ? { ...filters, rootCategoryIds: [...list, single] } : filters,
  });
}

export function ShopSpecialOffersCard({ offer }: { offer: ShopSpecialOfferResponse }) {
  const { shop } = useLocale().translations;
  const theme = useAppTheme();
  const background = backgrounds.get(offer.color as 'RED') ?? 'secondary300';
  const colorVariant = background === 'primary500' ? 'white' : undefined;
  const picture = offer.image?.fullUrlOriginal;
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
      <Typography size={20} fontWeight={700} colorVariant={colorVariant}>
        {offer.title || shop.specialOffers}
      </Typography>
      <Typography size={14} colorVariant={colorVariant} style={styles.text}>
        {offer.text}
      </Typography>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { height: 150, gap: 4, padding: 16, borderRadius: 20, overflow: 'hidden' },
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
