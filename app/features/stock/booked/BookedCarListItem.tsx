/*
 * Shows one booking as a card. The data loads in a chain: the booking gives the id of its request,
 * the request gives the ids of the vehicle and the brand, and the vehicle gives the ids of the
 * drivetrain and the gearbox. The card therefore appears first with the dealer's data from the
 * booking and fills in as the answers arrive. The request also decides which store the car is read
 * from.
 */
import { useQuery } from '@tanstack/react-query';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { BookingCarResponse } from '@/api/shop/BookingCarApi';
import { useBookingRudeQuery } from '@/features/shop/bookingQueries';
import { shopSharedStyles } from '@/features/shop/shopSharedStyles';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { layoutWidth } from '@/services/constants/layout';
import { lookUpText } from '@/services/locale/lookUpText';
import { useLocale } from '@/services/locale/useLocale';
import { lookUp } from '@/services/utils/lookUp';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { StatusTag } from '@/ui/kit/cards/StatusTag';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { AutoSizeFastImage } from '@/ui/media/images/AutoSizeFastImage';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getBookingState, isCarInDraftStore } from './bookingState';
import { getStockBodyType } from '../car/carFacts';
import { ShortStockTechDetails } from '../car/ShortStockTechDetails';
import {
  getStockVehicleDrivetrainByIdQueryOptions,
  getStockVehicleGearboxByIdQueryOptions,
  useStockDetail,
} from '../queries/recordQueries';
import { useRudeBrandsQuery } from '../queries/referenceQueries';

/**
 * The inner width of the card: the padding of 12 is subtracted on both sides. For a layout width
 * of 390 that is 366, with a default photo height of 274.5.
 */
const PHOTO_WIDTH = layoutWidth - 2 * shopSharedStyles.surface.padding;

/** Green: completed. Red: the user must do something. */
const stateColors = {
  completed: 'green200',
  processed: 'primary400',
  expired: 'primary400',
  not_paid: 'red200',
  notPaid: 'red200',
  lead: 'red200',
} as const;

function BookedCarStatusTag({ state }: { state: string | undefined }) {
  const { bookingStatuses } = useLocale().translations.shop.myOrders;
  // A state without a color of its own, such as 'paid', gets `primary300`. So does the undefined
  // state of a request that is still loading.
  const color = useAppTheme()[lookUp(stateColors, state) ?? 'primary300'];
  return (
    <StatusTag
      text={lookUpText(bookingStatuses, state)}
      color={color}
      containerStyle={sharedLayoutStyles.mt8}
    />
  );
}

/**
 * The fields of the booking are separate props, so a list can spread a booking into the item.
 */
type BookedCarListItemProps = BookingCarResponse & { containerStyle?: StyleProp<ViewStyle> };

/** A booking. Also loads its request and its car. Values that could not be loaded are empty. */
export function BookedCarListItem({
  bookingRequestId,
  referalCode,
  dealershipId: id,
  dealership: name,
  dealershipAddress: address,
  containerStyle,
}: BookedCarListItemProps) {
  const { formatString, shop } = useLocale().translations;
  const navigation = useAppNavigation();
  const { surface } = useThemedStyles();

  // The outer `data` belongs to the query and the inner one to the response. Both can be missing,
  // hence the optional access to the request below.
  const request = useBookingRudeQuery(bookingRequestId).data?.data;
  // True while the request is loading, but then there is no vehicle id to look up either. An
  // expired booking that was not paid changes it to false, and the queries below read the other
  // store.
  const isDraft = isCarInDraftStore(request);
  const detail = useStockDetail(request?.vehicle?.id, isDraft);
  const vehicle = detail.vehicleDetailResponse?.data;
  // The vehicle holds only references to its drivetrain and gearbox, so their names need queries
  // of their own, with the same `isDraft` as the vehicle.
  const drivetrain = useQuery(getStockVehicleDrivetrainByIdQueryOptions(vehicle?.drivetrain?.id, isDraft));
  const gearbox = useQuery(getStockVehicleGearboxByIdQueryOptions(vehicle?.gearbox?.id, isDraft));
  // Can be undefined, for example while the brands are loading. The title then lacks the brand
  // name, and the dealer row cannot be pressed, because the dealer screen needs the brand.
  const brand = useRudeBrandsQuery().data?.[request?.brand?.id ?? ''];

  // Missing names become empty strings, so the title never contains the word "undefined". Before
  // both names are loaded it is a single space.
  const title = `${brand?.data.name ?? ''} ${detail.vehicleModelResponse?.data.name ?? ''}`;
  // Only the first media entry is used. If it has no file, the card has no photo block.
  const photo = detail.mediaReferences?.[0]?.data.file?.url;
  // The body type is not loaded but derived from the title, so it can change when the names of the
  // brand and the model arrive.
  const techData = {
    engine: detail.vehicleEngineResponse?.data.name,
    gearbox: gearbox.data?.data.name,
    drivetrain: drivetrain.data?.data.name,
    bodyType: getStockBodyType(title),
  };

  return (
    <View testID="BOOKED_CAR" style={[surface, shopSharedStyles.surface, containerStyle]}>
      {!!photo && (
        <View style={styles.photo}>
          <AutoSizeFastImage source={photo} width={PHOTO_WIDTH} defaultHeight={PHOTO_WIDTH * 0.75} />
        </View>
      )}
      <ShortStockTechDetails data={techData} index={0} style={shopSharedStyles.shortTechDetails} />
      <Typography style={sharedLayoutStyles.mt20}>{formatString(shop.myOrders.booked, title)}</Typography>
      <BookedCarStatusTag state={getBookingState(request)} />
      {!!referalCode && (
        <Typography style={sharedLayoutStyles.mt12}>
          {/* `trim`: only the Russian label ends with a space. */}
          {`${shop.createOrder.promocode.name.trim()} `}
          <Typography fontWeight={600}>{referalCode}</Typography>
        </Typography>
      )}
      <StyledTouchableOpacity
        disabled={!brand}
        style={[sharedLayoutStyles.rowCenter, styles.dealer]}
        onPress={() => brand && navigation.navigate('ShopDealerInfo', { id, name, address, brand })}
      >
        <Typography icon={IconEnum.Location} size={24} />
        <View style={sharedLayoutStyles.flex}>
          <Typography size={14} fontWeight={700}>
            {name}
          </Typography>
          <Typography size={12}>{address}</Typography>
        </View>
      </StyledTouchableOpacity>
    </View>
  );
}

/**
 * `overflow` clips the image to the rounded corners of its container.
 */
const styles = StyleSheet.create({
  photo: { borderRadius: 12, overflow: 'hidden' },
  dealer: { gap: 16, marginTop: 22 },
});
