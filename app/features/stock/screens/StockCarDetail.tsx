/*
 * Shows one car from the stock with its photos, price, equipment and a button for booking it.
 * `StockCarDetail` runs the queries, decides when the page is complete enough to appear and
 * handles refreshing, sharing and the bottom button; `CarContent` only draws what it is given.
 * Several queries feed the page, and their results may be absent even when the car itself has
 * loaded. The screen leads on to the booking form, the user's bookings, the sharing screen and the
 * special offer request.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { StockVehicle } from '@/api/stock/vehicleRecords';
import { SmallNewsCarousel } from '@/features/news/publications/SmallNewsCarousel';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithSafeArea } from '@/ui/kit/buttons/ButtonWithSafeArea';
import { CardEntryButton } from '@/ui/kit/buttons/CardEntryButton';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { useRefreshControl } from '@/ui/kit/listStates/useRefreshControl';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { Carousel } from '@/ui/media/carousel/Carousel';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { IconEnum } from '@/ui/theme/icons';

import { useOwnBookingQuery } from '../booked/ownBooking';
import { formatFromPrice, getModelName, getProductionYear } from '../car/carFacts';
import { ColorInfo } from '../car/ColorInfo';
import { DeliveryTag, StockCarTagsGroup } from '../car/stockCarTags';
import { BookingFaq } from '../detail/BookingFaq';
import { CarDetailMainParams, getMainFigures } from '../detail/CarDetailMainParams';
import { CarDetailBenefitCard, Characteristics, Equipment } from '../detail/detailSections';
import { useProductView } from '../detail/useProductView';
import { getVehicleDetailRudeQueryKey } from '../queries/keys';
import {
  type StockDetail,
  getCarFeaturesQueryKey,
  useShopCarModelInfoQuery,
  useStockDetail,
} from '../queries/recordQueries';
import { refetchFailed } from '../queries/refetchFailed';

export function StockCarDetail() {
  const { carStock, common } = useLocale().translations;
  const navigation = useAppNavigation();
  const client = useQueryClient();
  const { isAuth } = useAuth();
  const { handleRefresh } = useRefreshControl();
  const { title, ...params } = useRouteParams('StockCarDetail');
  // Converted once, because the id goes into query keys and is compared with `shownId` by `!==`. A
  // numeric 7 and the string `'7'` would count as two different cars.
  const vehicleId = String(params.vehicleId);

  const detail = useStockDetail(vehicleId);
  const { vehicleQuery, vehicleVersionResponse: version } = detail;
  const car = detail.vehicleDetailResponse?.data;
  // The name and the year come from the detail queries, so the arguments change as those results
  // arrive.
  const modelInfo = useShopCarModelInfoQuery(
    getModelName(detail.vehicleModelResponse?.data),
    getProductionYear(car),
  );
  // Undefined while the query is loading, so until then the button acts as if there were no
  // booking.
  const ownBooking = useOwnBookingQuery(vehicleId).data;
  // The booking form requires a VIN.
  const canBook = !!car?.vin;
  useProductView(vehicleId, detail);

  // Keep the car on the screen while failed queries are retried.
  const [shownId, setShownId] = useState<string>();
  // Sets state during rendering, which React allows for a component's own state as long as a
  // condition stops the repetition; here that is `shownId !== vehicleId`. The id is recorded once
  // the car is there and the first loading is over, and a later reload doesn't clear it. If the
  // route changes from car 7 to car 8, the ids differ again and the loader returns until car 8 is
  // ready.
  if (car && !detail.isLoading && !modelInfo.isLoading && shownId !== vehicleId) setShownId(vehicleId);

  // The features are stored under the version's id, so their key can be built only when the
  // version is known. Until then the list of ids is empty. Pulling down runs this together with
  // `refetchFailed`, and neither waits for the other.
  const refreshCar = handleRefresh([
    getVehicleDetailRudeQueryKey(vehicleId),
    getCarFeaturesQueryKey(version ? [version.id] : []),
  ]);

  // Sharing needs a signed-in user, since the link carries the user's id, and a loaded car, since
  // the first image goes along. A car without images passes undefined.
  const topBar = (
    <TopBar title={title}>
      {isAuth && car && (
        <StyledTouchableOpacity
          accessibilityLabel={common.share}
          activeOpacity={0.3}
          hitSlop={UXTapZone}
          onPress={() =>
            navigation.navigate('StockCarShare', { vehicleId, title, carImage: car.images?.[0] })
          }
        >
          <Typography icon={IconEnum.Share} size={24} />
        </StyledTouchableOpacity>
      )}
    </TopBar>
  );

  // `QueryView` handles the vehicle query, and the `shownId` check inside it holds the page back
  // until the other queries have finished loading too. The button is outside the `ScrollView`, so
  // it doesn't scroll away. An own booking takes precedence over the VIN: with a booking the
  // button opens the list of bookings even if the VIN is missing. With neither, it is disabled and
  // the note above it tells why.
  return (
    <FullScreenBackLayout useEffectsTheme={false} renderTopBar={topBar}>
      <QueryView query={vehicleQuery} loading={listStateLoader}>
        {({ data }) =>
          shownId !== vehicleId ? (
            listStateLoader
          ) : (
            <>
              <ScrollView
                testID="STOCK_CAR_DETAIL_SCREEN"
                style={sharedLayoutStyles.flex}
                contentContainerStyle={styles.body}
                refreshControl={
                  <CustomRefreshControl
                    refreshing={detail.isRefetching}
                    onRefresh={() => Promise.all([refreshCar(), refetchFailed(client)])}
                  />
                }
              >
                <CarContent
                  vehicleId={vehicleId}
                  car={data}
                  detail={detail}
                  priceNote={modelInfo.data?.description}
                />
              </ScrollView>
              {!canBook && !ownBooking && (
                <Typography
                  size={14}
                  colorVariant="SecondaryText"
                  style={[sharedLayoutStyles.marginHorizontal, sharedLayoutStyles.mt8]}
                >
                  {carStock.withoutVin}
                </Typography>
              )}
              <ButtonWithSafeArea
                isDisabled={!canBook && !ownBooking}
                style={[sharedLayoutStyles.marginHorizontal, sharedLayoutStyles.mt8]}
                onClick={() =>
                  ownBooking
                    ? navigation.navigate('BookingCarsList')
                    : navigation.navigate('Checkout', { vehicleId })
                }
              >
                {ownBooking ? carStock.myBooking : carStock.book}
              </ButtonWithSafeArea>
            </>
          )
        }
      </QueryView>
    </FullScreenBackLayout>
  );
}

interface CarContentProps {
  vehicleId: string;
  car: StockVehicle;
  /**
   * The results of the related queries: version, exterior, engine, photos and features. The parts
   * read from it below are optional, unlike `car`.
   */
  detail: StockDetail;
  /** Explanation of a reduced price. */
  priceNote?: string;
}

function CarContent({ vehicleId, car, detail, priceNote }: CarContentProps) {
  const { arvel, carStock } = useLocale().translations;
  const navigation = useAppNavigation();
  // Used twice: in the heading and as a prop of the equipment section.
  const versionName = detail.vehicleVersionResponse?.data.name;
  const exterior = detail.vehicleExteriorResponse?.data;
  // Either price may be empty or zero. The conditions below turn them into booleans with `!!`,
  // because React Native would otherwise try to render a bare 0 outside a text element.
  const { minPrice, price } = car;

  // A minimum price has priority over the full one. With `minPrice` 900 and `price` 1000 the page
  // shows the "from" form of 900 and may add the note; with 1000 and 1000 it shows the "from" form
  // without the note; with `minPrice` 0 it shows 1000 as a plain price. If both are empty, the
  // price line is left out. The heading drops a missing version name or year, so no stray space
  // remains. Each feature's `id` serves as the key and isn't passed to the card.
  return (
    <>
      <Carousel
        paginate
        data={detail.mediaReferences}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <ResizableImage
            file={item.data.file?.url}
            contentFit="cover"
            testID={`CAR_IMAGE_${index + 1}`}
            style={styles.photo}
          />
        )}
      />
      <View style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.gap12]}>
        <Typography size={18} fontWeight={600}>
          {[versionName, getProductionYear(car)].filter(Boolean).join(' ')}
        </Typography>
        {!!(minPrice || price) && (
          <Typography size={32} fontWeight={600} colorVariant="SecondaryText">
            {minPrice ? formatFromPrice(minPrice) : formattedPrice(price)}
          </Typography>
        )}
        <DeliveryTag statusId={car.logisticStatus?.id} />
        <StockCarTagsGroup tags={car.tags} />
        {!!priceNote && !!minPrice && minPrice < price && (
          <Typography size={12} colorVariant="SecondaryText">
            {priceNote}
          </Typography>
        )}
        {!!exterior?.color && <ColorInfo color={exterior.color}>{exterior.name}</ColorInfo>}
        <CarDetailMainParams data={getMainFigures(car, detail.vehicleEngineResponse?.data)} />
        <CardEntryButton
          text={carStock.specialOffer.getConsultation}
          testID="GET_OFFER_BTN"
          onPress={() => navigation.navigate('StockRequestSpecialOffer', { vehicleId })}
        />
        {detail.carFeaturesResponse?.data.map(({ id, ...feature }) => (
          <CarDetailBenefitCard key={id} {...feature} />
        ))}
        <Equipment groups={car.baseOptions} versionName={versionName} />
        <Characteristics groups={car.specifications} />
        <BookingFaq />
      </View>
      <View style={sharedLayoutStyles.mt16}>
        <SectionHeading style={sharedLayoutStyles.paddingHorizontal}>{arvel.titles.offers}</SectionHeading>
        <SmallNewsCarousel />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, paddingBottom: 16 },
  photo: { height: 230, borderRadius: 12 },
});
