import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { UserJobTypeEnum } from '@/api/users/enumerations';
import type { CarImagesMap } from '@/features/cars/carImages/carImageMap';
import type { ClientCar } from '@/features/cars/ClientCar';
import { getCarName } from '@/features/cars/getCarName';
import { useRoadAssistanceCardByCarIdQuery } from '@/features/service/roadAssistance/queries';
import { useZeltoTelematicsInfo } from '@/features/zelto/connection/useZeltoTelematicsInfo';
import { getIsCarActivated } from '@/features/zelto/getIsCarActivated';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { Tag, type TagProps } from '@/ui/kit/cards/Tag';
import { CheckboxWithLabel } from '@/ui/kit/choices/CheckboxWithLabel';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { CarListItemCard } from '../../cards/CarListItemCard';
import type { RunningJobs } from '../../jobs/queries';
import { RecallBadge } from '../RecallBadge';
import { TelematicsOnlineStatusTag } from '../TelematicsOnlineStatusTag';
import { useOpenCarDetails } from '../useOpenCarDetails';

const { ActivateTelematics, ActivateVidodCard } = UserJobTypeEnum;

interface GarageCarItemProps {
  item: ClientCar;
  carsImages?: CarImagesMap;
  runningJobs?: RunningJobs;
  isTicked: boolean;
  onTick: (vin: string, isTicked: boolean) => void;
}

/** A car with a checkbox for bulk activations. */
export const GarageCarItem = memo(function GarageCarItem({
  item: car,
  carsImages,
  runningJobs = {},
  isTicked,
  onTick,
}: GarageCarItemProps) {
  const { appSurvey, myGarage, screenReader } = useLocale().translations;
  const navigation = useAppNavigation();
  const { activeVIN, initializeSDK } = useZeltoTelematicsInfo();
  const hasCard = !!useRoadAssistanceCardByCarIdQuery(car.mainInfo?.id).data;
  const openDetails = useOpenCarDetails(car, carsImages);
  const isActivated = getIsCarActivated(car.authorizationType);
  const isActive = car.vin === activeVIN;

  /** An active service has a dot. If a job is still activating it, it has a spinner and opens the job. */
  const describeService = (type: UserJobTypeEnum, isEnabled: boolean): TagProps | undefined => {
    const id = runningJobs[type];
    if (!isEnabled && !id) return undefined;
    const onPress = id && !isEnabled ? () => navigation.navigate('JobDetail', { id, type }) : undefined;
    return {
      colorVariant: 'altBackground',
      fontSize: 14,
      loadingSize: 16,
      isEnabled,
      isLoading: !!id,
      onPress,
    };
  };
  const telematics = describeService(ActivateTelematics, isActivated);
  const assistance = describeService(ActivateVidodCard, hasCard);

  return (
    <View testID="CAR_LIST.ITEM" style={[sharedLayoutStyles.rowBetween, sharedLayoutStyles.alignStart]}>
      <CheckboxWithLabel
        accessibilityLabel={getCarName(car) || car.vin}
        isChecked={isTicked}
        style={styles.box}
        onPress={(isChecked) => onTick(car.vin, isChecked)}
      />
      <CarListItemCard
        car={car}
        carsImages={carsImages}
        disabled={!car.carId}
        rightElement={
          isActivated && (
            <IconButton
              accessibilityLabel={screenReader.controlThisCar}
              icon={IconEnum.CarSignal}
              iconSize={20}
              sizeVariant={ButtonIconSizeEnum.Small}
              styleVariant={isActive ? ButtonStyleVariantEnum.Primary : ButtonStyleVariantEnum.WhiteSecondary}
              hitSlop={UXTapZone}
              onPress={() => void initializeSDK(car.vin)}
            />
          )
        }
        onPress={openDetails}
      >
        {(car.hasServiceEvent || telematics || assistance) && (
          <View style={[sharedLayoutStyles.rowCenter, styles.services]}>
            {car.hasServiceEvent && <RecallBadge isSmall />}
            {telematics && (
              <TelematicsOnlineStatusTag
                {...telematics}
                vin={car.vin}
                text={appSurvey.expectationQuestion.options.telematics}
              />
            )}
            {assistance && <Tag {...assistance} text={myGarage.roadsideAssistance} />}
          </View>
        )}
      </CarListItemCard>
    </View>
  );
});

const styles = StyleSheet.create({
  // Vertically centred with the picture.
  box: { height: 60 },
  services: { flexWrap: 'wrap', gap: 8 },
});
