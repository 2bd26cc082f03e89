/*
 * Shows an offer as a tile with a picture, a name and a starting price, and opens the matching
 * stock list on press. The requests form a chain: the offer's filters find a car, and the car's
 * media supply the picture. Separate lookups of the model and the brands build the title for the
 * next screen. The tile renders with whatever has arrived so far.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import type { ShopBestOfferResponse } from '@/api/shop/ShopBestOffersApi';
import {
  getRudeMediaQueryOptions,
  useRudeBrandsQuery,
  useRudeModelInfoQuery,
} from '@/features/stock/queries/referenceQueries';
import { navigateTo } from '@/navigation/navigationRef';
import { useLocale } from '@/services/locale/useLocale';
import { getHexOpacity } from '@/services/utils/colors';
import { formattedPrice } from '@/services/utils/numberFormats';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { getTileShape } from '@/ui/kit/cards/getTileShape';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useShopBestOffersFirstCarQuery } from '../queries/catalogueQueries';

/**
 * A strip of these tiles needs the same width for its offsets and snapping.
 */
export const bestOffersItemWidth = 166;

/** An offer of new cars. Shows the cheapest one. */
export function ShopBestOffersItem({ offer }: { offer: ShopBestOfferResponse }) {
  const { carStock } = useLocale().translations;
  const { primary400BG } = useThemedStyles();
  const { id, name, rudeModelId } = offer;
  // The offer's filters are spread last, so a `model` filter among them replaces the default. The
  // same object goes to the car query and to the stock list, which keeps the two consistent.
  const filters = { model: { eq: rudeModelId }, ...offer.filters };
  const carQuery = useShopBestOffersFirstCarQuery(id, filters);
  // Undefined until a car is found. The tile can be pressed even then, with an empty `modelSKU`,
  // and the price line is left out.
  const car = carQuery.data?.data;
  const media = useQuery(getRudeMediaQueryOptions(car?.media));
  // No picture is shown while the media load, so the car's own image doesn't appear briefly and
  // then get replaced. Afterwards that image serves as the fallback when the media have no URL.
  const picture = media.isLoading ? undefined : media.data?.[0]?.data.file?.url || car?.images?.[0];
  const { data: model } = useRudeModelInfoQuery(rudeModelId);
  const { data: brands } = useRudeBrandsQuery();
  const brand = model && brands?.[model.brand.id];
  // Missing parts are skipped, so the title is just the model name until the brands are loaded.
  const title = [brand?.data.name.toUpperCase(), model?.name].filter(Boolean).join(' ');

  return (
    <StyledTouchableOpacity
      style={[styles.card, primary400BG]}
      onPress={() =>
        navigateTo('StockListCars', { title, modelId: rudeModelId, modelSKU: car?.sku ?? '', filters })
      }
    >
      {!!picture && <ResizableImage file={picture} contentFit="cover" style={StyleSheet.absoluteFill} />}
      <View style={styles.veil}>
        {carQuery.isLoading ? (
          <ActivityIndicator colorVariant="white" style={sharedLayoutStyles.flex} />
        ) : (
          <>
            <Typography size={20} fontWeight={600} colorVariant="white">
              {name}
            </Typography>
            {car && (
              <Typography colorVariant="white">{`${carStock.filters.from} ${formattedPrice(car.minPrice ?? car.price)}`}</Typography>
            )}
          </>
        )}
      </View>
    </StyledTouchableOpacity>
  );
}

/**
 * The veil grows over the absolutely placed picture and forms the background of the white text.
 */
const styles = StyleSheet.create({
  card: { ...getTileShape(200), flexGrow: 1, width: bestOffersItemWidth },
  veil: { flexGrow: 1, gap: 4, padding: 16, backgroundColor: getHexOpacity(COLORS.secondary700, 60) },
});
