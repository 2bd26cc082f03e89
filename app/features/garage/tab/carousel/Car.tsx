import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { CheckVinsZeltoResponseAttributesEnum } from '@/api/telematics/enumerations';
import { type CarImagesMap, extractCarImageOrFallback } from '@/features/cars/carImages/carImageMap';
import { CarPicture } from '@/features/cars/carImages/CarPicture';
import type { ClientCar } from '@/features/cars/ClientCar';
import { getCarName } from '@/features/cars/getCarName';
import { getIsCarActivated } from '@/features/zelto/getIsCarActivated';
import { useZeltoTelematicsVehiclesQuery } from '@/features/zelto/queries';
import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useIsKnown } from '@/services/query/useIsKnown';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { PressableArea } from '@/ui/kit/basics/PressableArea';
import { Typography } from '@/ui/kit/basics/Typography';
import { Tag } from '@/ui/kit/cards/Tag';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { RecallBadge } from '../RecallBadge';
import { TelematicsOnlineStatusTag } from '../TelematicsOnlineStatusTag';
import { useOpenCarDetails } from '../useOpenCarDetails';
import { CarNotice } from './CarNotice';

const PICTURE_HEIGHT = 230;

interface CarProps {
  car: ClientCar;
  imagesMap?: CarImagesMap;
  zeltoTelematicsAvailability?: CheckVinsZeltoResponseAttributesEnum;
}

export function Car({ car, imagesMap, zeltoTelematicsAvailability }: CarProps) {
  const { common, myGarage } = useLocale().translations;
  const { primary100, secondary200 } = useAppTheme();
  const { secondary300BC } = useThemedStyles();
  const openDetails = useOpenCarDetails(car, imagesMap);
  const areVehiclesKnown = useIsKnown(useZeltoTelematicsVehiclesQuery());

  const press = useSharedValue(0);
  const bandStyle = useAnimatedStyle(
    () => ({ backgroundColor: interpolateColor(press.get(), [0, 1], [secondary200, primary100]) }),
    [secondary200, primary100],
  );

  const isActivated = getIsCarActivated(car.authorizationType);
  const isConnectable =
    areVehiclesKnown && zeltoTelematicsAvailability === CheckVinsZeltoResponseAttributesEnum.Connected;

  return (
    <View testID="CAR_CARD" style={[styles.card, car.isTelematicsOnly && secondary300BC]}>
      <PressableArea
        disabled={!car.carId}
        style={styles.body}
        onPress={openDetails}
        onPressIn={() => press.set(withTiming(1))}
        onPressOut={() => press.set(withTiming(0))}
      >
        <Animated.View style={[styles.band, bandStyle]} />
        <CarPicture uri={extractCarImageOrFallback(car, imagesMap)} style={styles.picture} />
        <Typography size={24} fontWeight={700} textAlign="center" numberOfLines={2} style={styles.text}>
          {getCarName(car) || car.vin}
        </Typography>
        <Typography size={14} textAlign="center" style={styles.text}>
          {!!car.licensePlate && (
            <>
              {car.licensePlate}{' '}
              <Typography icon={IconEnum.DotSmall} size={10} colorVariant="SecondaryText" />{' '}
            </>
          )}
          {`${common.vin}: ${car.vin}`}
        </Typography>
      </PressableArea>
      <CarNotice car={car} />

      <View
        style={[
          sharedLayoutStyles.row,
          sharedLayoutStyles.alignStart,
          styles.header,
          pointerEventsStyles.none,
        ]}
      >
        <View
          style={[
            sharedLayoutStyles.rowCenter,
            sharedLayoutStyles.flex,
            sharedLayoutStyles.gap8,
            styles.wrap,
          ]}
        >
          {car.mainInfo?.isPrimary && <Tag text={myGarage.main} fontSize={14} />}
          {isConnectable && !isActivated && <Tag text={myGarage.activationAvailable} fontSize={14} />}
          {isActivated && <TelematicsOnlineStatusTag vin={car.vin} fontSize={14} />}
        </View>
        {car.hasServiceEvent && <RecallBadge />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    width: layoutWidth,
    minHeight: 307,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: 'transparent',
    borderRadius: 24,
    overflow: 'hidden',
  },
  body: { gap: 4, paddingBottom: 12 },
  // The picture overlaps its lower edge.
  band: { position: 'absolute', top: 0, right: 0, left: 0, height: PICTURE_HEIGHT - 60, borderRadius: 22 },
  picture: { alignSelf: 'center', width: layoutWidth * 1.5, height: PICTURE_HEIGHT },
  text: { paddingHorizontal: 12 },
  wrap: { flexWrap: 'wrap' },
  header: { position: 'absolute', top: 12, right: 12, left: 12, gap: 8 },
});
