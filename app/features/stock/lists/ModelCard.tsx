/*
 * Shows one model with its picture, lowest price and number of cars, and opens the list of these
 * cars. A single query returns the cheapest car together with the total, so availability and count
 * come from the same response. Marketing data has priority for the price and the picture, and the
 * cheapest car fills the gaps. If the cars can't be loaded, the header stays and the failure
 * appears below it.
 */
import { StyleSheet, View } from 'react-native';

import { CarPicture } from '@/features/cars/carImages/CarPicture';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { cannotLoad, useQueryState } from '@/services/query/useQueryState';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { ModelEntry } from './useStockModels';
import { formatFromPrice, getModelName } from '../car/carFacts';
import { useCheapestCarPicturesQuery, useCheapestCarQuery } from '../queries/listQueries';
import { RudeMarketingParamKeyEnum } from '../queries/marketingQueries';

interface ModelCardProps {
  data: ModelEntry;
  modelId: string;
  /**
   * The first card has no line above it.
   */
  isFirst: boolean;
  testID: string;
}

/** A model with the number of its cars in stock. Null if no car has a price. */
export function ModelCard({ data, modelId, isFirst, testID }: ModelCardProps) {
  const { carStock, formatString } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const navigation = useAppNavigation();
  const cheapest = useCheapestCarQuery(modelId);
  const state = useQueryState(cheapest);
  const car = cheapest.data?.items[0]?.data;
  // The car's pictures are requested only if the model has no marketing media. This hook must stay
  // above the early return below, because hooks have to run on each render.
  const carPictures = useCheapestCarPicturesQuery(car?.media, data.mediaReferences.length === 0);
  if (state.status === 'ready' && !car) return null;

  const marketing = data.marketingInfo?.data;
  // Missing parts are dropped: the brand "Arvel" and the model name "X12" give "ARVEL X12", and
  // without the brand the title is just "X12".
  const title = [data.brandReference?.data.name.toUpperCase(), getModelName(data) || marketing?.name]
    .filter(Boolean)
    .join(' ');
  const bodyType = marketing?.params?.find(({ id }) => id === RudeMarketingParamKeyEnum.BodyType)?.value;
  // With `||` a price of 0 falls through to the next source: `priceMin` 0 and `minPrice` 900 give
  // 900. If the result is still 0, the price line is hidden.
  const price = marketing?.priceMin || car?.minPrice || car?.price || 0;
  const picture = data.mediaReferences[0]?.data.file?.url ?? carPictures.data?.[0]?.data.file?.url;
  const count = cheapest.data?.total ?? 0;
  // False while the query loads, because there is no car yet. Until then the card can't be pressed
  // and shows neither the arrow nor a price, even if the marketing data already has one.
  const isAvailable = !!car && count > 0;
  const cardStyle = [styles.card, !isFirst && styles.separated, secondary300BC];

  const header = (
    <View style={[sharedLayoutStyles.rowCenter, styles.header]}>
      <Typography size={14} fontWeight={600}>
        {title}
      </Typography>
      {!!bodyType && <Typography icon={IconEnum.DotSmall} testID="ARROW_RIGHT" />}
      <Typography size={14} style={sharedLayoutStyles.flex}>
        {bodyType}
      </Typography>
      {isAvailable && <Typography icon={IconEnum.ArrowRight} size={24} />}
    </View>
  );
  if (cannotLoad(state.status)) {
    return (
      <View style={cardStyle}>
        {header}
        <QueryFailure isCompact state={state} />
      </View>
    );
  }

  return (
    <StyledTouchableOpacity
      testID={testID}
      disabled={!isAvailable}
      style={cardStyle}
      onPress={() => navigation.navigate('StockListCars', { bodyType, title, modelId, modelSKU: data.sku })}
    >
      {header}
      {isAvailable && price > 0 && (
        <Typography size={18} fontWeight={600} colorVariant="SecondaryText">
          {formatFromPrice(price)}
        </Typography>
      )}
      <View testID={`${testID}_IMAGE`} style={styles.picture}>
        {cheapest.isLoading || carPictures.isLoading ? (
          <Empty isLoading containerStyle={sharedLayoutStyles.flex} />
        ) : (
          <CarPicture uri={picture} style={sharedLayoutStyles.flex} />
        )}
      </View>
      {!!marketing?.description && <Typography size={14}>{marketing.description}</Typography>}
      <Typography size={14}>{formatString(carStock.totalInModels, count)}</Typography>
    </StyledTouchableOpacity>
  );
}

/**
 * The header's minimum height equals the size of the arrow, which appears only when a car is
 * available, so the row has room for it from the start.
 */
const styles = StyleSheet.create({
  card: { gap: 8, paddingVertical: 16 },
  separated: { borderTopWidth: 1 },
  header: { gap: 4, minHeight: 24 },
  picture: { height: 250, marginVertical: 4, borderRadius: 12, overflow: 'hidden' },
});
