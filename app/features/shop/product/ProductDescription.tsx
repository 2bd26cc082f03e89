import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import { ShopProductResponseTypeEnum } from '@/api/shop/enumerations';
import { layoutWidth } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { getHexString } from '@/services/utils/colors';
import { formatNumber } from '@/services/utils/numberFormats';
import { HtmlContent } from '@/ui/content/HtmlContent';
import { Accordion } from '@/ui/kit/accordion/Accordion';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Carousel } from '@/ui/media/carousel/Carousel';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { usePhotoViewer } from '@/ui/media/viewer/usePhotoViewer';
import { decodeHtml } from '@/ui/text/decodeHtml';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { isPopular, PopularBadge, ProductPrice } from '../catalogue/productParts';
import { shopSharedStyles } from '../shopSharedStyles';

const { gap8, gap12, gap16, rowCenter, rowCenterBetween } = sharedLayoutStyles;

export function ProductDescription({ product }: { product: ShopProductResponse }) {
  const { translations } = useLocale();
  const { shop } = translations;
  const { altBackground } = useThemedStyles();
  const { name, quantity, type, bonusesPercent, properties, description } = product;

  return (
    <View style={gap16}>
      <Gallery product={product} />
      <Typography size={16} fontWeight={600} accessibilityRole="header" testID="PRODUCT_TITLE">
        {decodeHtml(name).toUpperCase()}
      </Typography>
      {isPopular(product) && (
        <View style={[rowCenter, gap8]}>
          <PopularBadge />
          <Typography size={14}>{shop.products.popularProduct}</Typography>
        </View>
      )}
      <View style={[shopSharedStyles.surface, altBackground, rowCenterBetween, styles.offer]}>
        <ShopProductAvailabilityTag isInStock={!!quantity} />
        <ProductPrice product={product} size={20} testID="PRODUCT_PRICE" style={sharedLayoutStyles.flex} />
      </View>
      {type === ShopProductResponseTypeEnum.Certificate && (
        <Typography size={14}>{shop.certificates}</Typography>
      )}
      {!!bonusesPercent && (
        <Typography size={14}>
          {translations.formatString(shop.canUseBonuses, formatNumber(bonusesPercent))}
        </Typography>
      )}
      {properties && (
        <Accordion label={shop.specification} style={gap12}>
          {properties
            .filter(({ value }) => value)
            .map((property, index) => (
              <View key={index}>
                <Typography size={12} colorVariant="SecondaryText">
                  {property.name}
                </Typography>
                <Typography size={14}>{property.value}</Typography>
              </View>
            ))}
        </Accordion>
      )}
      {!!description && (
        <Accordion label={shop.description}>
          <HtmlContent html={description} contentWidth={layoutWidth} />
        </Accordion>
      )}
    </View>
  );
}

function Gallery({ product: { mainPhoto, photos } }: { product: ShopProductResponse }) {
  const openPhoto = usePhotoViewer();
  // Kept in state, so that a refetch does not change the photo that is shown.
  const [pictures] = useState(() =>
    [mainPhoto, ...(photos ?? [])].flatMap((file) => (file ? [{ file }] : [])),
  );
  return (
    <Carousel
      paginate
      data={pictures}
      cardWidth={layoutWidth}
      cardSpacing={0}
      getItemLabel={() => localizedStrings.screenReader.photo}
      renderItem={({ item }) => (
        <ResizableImage file={item.file} contentFit="contain" testID="PRODUCT_IMAGE" style={styles.picture} />
      )}
      onPressItem={({ file }) => openPhoto({ file })}
    />
  );
}

function ShopProductAvailabilityTag({ isInStock }: { isInStock: boolean }) {
  const { shop } = useLocale().translations;
  const { green200, red300 } = useAppTheme();
  const color = isInStock ? green200 : red300;
  return (
    <View style={[rowCenter, styles.tag, { backgroundColor: `${color}${getHexString(64)}` }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Typography size={14} fontWeight={600} color={color}>
        {isInStock ? shop.inStock : shop.outOfStock}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: layoutWidth, height: layoutWidth / 1.25 },
  offer: { gap: 8, borderRadius: 16 },
  tag: { gap: 6, paddingHorizontal: 10, paddingVertical: 4, borderRadius: 14 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
