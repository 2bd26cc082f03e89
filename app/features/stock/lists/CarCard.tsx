/*
 * Shows one car of a stock list as a card with its name, price, colour, picture and technical
 * facts. The car holds only references to its version, exterior, engine, gearbox and drivetrain,
 * so the card loads each of them by id and fills in the texts as they arrive. These records never
 * go stale and are cached by id, so cards that refer to the same item share one copy. The card and
 * its button both open the detail screen.
 */
import { useQuery } from '@tanstack/react-query';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { StockVehicle } from '@/api/stock/vehicleRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ImageSpinner } from '@/ui/media/images/ImageSpinner';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { formatFromPrice, getProductionYear, getStockBodyType } from '../car/carFacts';
import { ColorInfo } from '../car/ColorInfo';
import { ShortStockTechDetails } from '../car/ShortStockTechDetails';
import { DeliveryTag, StockCarTagsGroup } from '../car/stockCarTags';
import {
  getStockVehicleDrivetrainByIdQueryOptions,
  getStockVehicleEngineByIdQueryOptions,
  getStockVehicleExteriorByIdQueryOptions,
  getStockVehicleGearboxByIdQueryOptions,
  getStockVersionsByIdQueryOptions,
} from '../queries/recordQueries';
import { getRudeMediaQueryOptions } from '../queries/referenceQueries';

interface CarCardProps {
  /**
   * Goes to the detail screen as `vehicleId`.
   */
  id: string;
  data: StockVehicle;
  /**
   * Used in test ids: for index 0 the card is CAR_CARD_1, but its image is CAR_IMAGE_0.
   */
  index: number;
  /** "ARVEL X12": brand and model. */
  title?: string;
  /**
   * If missing or empty, the body type is derived from the title.
   */
  bodyType?: string;
}

/**
 * Memoized, so a list that renders again skips the cards whose props are unchanged. The comparison
 * is shallow: a new `data` object renders the card again even if its content is equal.
 */
export const CarCard = memo(function CarCard({ id, data: car, index, title, bodyType }: CarCardProps) {
  const { common } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const navigation = useAppNavigation();
  // The first `data` is the query's result, a collection item, and the second is the record inside
  // it. A car without this reference passes undefined as the id, which leaves the query disabled.
  const version = useQuery(getStockVersionsByIdQueryOptions(car.version?.id)).data?.data;
  const exterior = useQuery(getStockVehicleExteriorByIdQueryOptions(car.exterior?.id)).data?.data;
  const media = useQuery(getRudeMediaQueryOptions(car.media));
  // The object literal contains hook calls. They must run in the same order on each render, so
  // none of them can be made conditional.
  const tech = {
    engine: useQuery(getStockVehicleEngineByIdQueryOptions(car.engine?.id)).data?.data.name,
    gearbox: useQuery(getStockVehicleGearboxByIdQueryOptions(car.gearbox?.id)).data?.data.name,
    drivetrain: useQuery(getStockVehicleDrivetrainByIdQueryOptions(car.drivetrain?.id)).data?.data.name,
    bodyType: bodyType || getStockBodyType(title),
  };

  // Undefined while the media load, so that the card doesn't show the fallback first and then swap
  // it. After that the first media file wins, and `car.images` is used only if that file has no
  // URL.
  const picture = media.isLoading ? undefined : (media.data?.[0]?.data.file?.url ?? car.images?.[0]);
  const open = () => navigation.navigate('StockCarDetail', { title, vehicleId: id });

  return (
    <View testID={`CAR_CARD_${index + 1}`} style={[sharedLayoutStyles.gap16, styles.card]}>
      <StyledTouchableOpacity style={sharedLayoutStyles.gap8} onPress={open}>
        <View style={[sharedLayoutStyles.rowBetween, sharedLayoutStyles.gap16]}>
          <Typography size={14} fontWeight={600}>
            {title}
          </Typography>
          <Typography size={14} textAlign="right" style={sharedLayoutStyles.flexShrink}>
            {[version?.name, getProductionYear(car)].filter(Boolean).join(' ')}
          </Typography>
        </View>
        <View style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.gap16]}>
          <Typography fontWeight={500} colorVariant="SecondaryText">
            {formatFromPrice(car.minPrice || car.price)}
          </Typography>
          {!!exterior?.color && <ColorInfo color={exterior.color}>{exterior.name}</ColorInfo>}
        </View>
        <ResizableImage
          file={picture}
          contentFit="cover"
          testID={`CAR_IMAGE_${index}`}
          style={[styles.picture, altBackground]}
        >
          {media.isLoading && <ImageSpinner />}
          <StockCarTagsGroup tags={car.tags} containerStyle={styles.tags} />
          <DeliveryTag statusId={car.logisticStatus?.id} style={styles.stage} />
        </ResizableImage>
        <ShortStockTechDetails data={tech} index={index} />
      </StyledTouchableOpacity>
      <ButtonWithText
        text={common.more}
        styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
        testID="MORE_DETAILS_BTN"
        onPress={open}
      />
    </View>
  );
});

/**
 * Both tags lie over the picture: the group along its top edge, the delivery tag in the bottom
 * left corner.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 12 },
  picture: { height: 280, marginBottom: 8, borderRadius: 12 },
  tags: { position: 'absolute', top: layoutPadding, right: layoutPadding, left: layoutPadding },
  stage: { position: 'absolute', bottom: layoutPadding, left: layoutPadding },
});
