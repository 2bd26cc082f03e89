/*
 * Lets the user pick a telematics unit and reports its VIN through `onChoose`. The telematics
 * profiles decide which rows there are. The cars from the garage only add a name and a picture to
 * them, matched by VIN. The pictures of those cars come from one shared query, while each row
 * loads the details of its own car.
 */
import { StyleSheet } from 'react-native';

import type { TelematicsProfile } from '@/api/telematics/unitRecords';
import {
  type CarImagesMap,
  extractCarImageOrFallback,
  getCarImagesRequestParam,
} from '@/features/cars/carImages/carImageMap';
import { CarPicture } from '@/features/cars/carImages/CarPicture';
import { useManyCarImagesQuery } from '@/features/cars/carImages/queries';
import type { ClientCar } from '@/features/cars/ClientCar';
import { getCarName } from '@/features/cars/getCarName';
import { useCarByIdQuery } from '@/features/cars/lsCarQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useTelematicsProfilesQuery } from '../queries';

/**
 * `onChoose` gets an empty string for a profile without a VIN, so the parent has to expect one.
 */
export function UnitChoice({ onChoose }: { onChoose: (vin: string) => void }) {
  const { askQuestion, common } = useLocale().translations;
  const units = useTelematicsProfilesQuery();
  const { cars } = useCarsController({ includeTelematicsCars: true }).general;
  // Waits for at least one car. Until the query has data, `imagesMap` is undefined and the rows
  // are drawn without it.
  const { data: imagesMap } = useManyCarImagesQuery(getCarImagesRequestParam(cars), {
    enabled: cars.length > 0,
  });

  // A car's own `vin` comes first, and `mainInfo.vin` is used if that is missing or empty. For
  // example, a car with `vin: ''` and `mainInfo.vin: 'X1'` belongs to the profile with the VIN
  // 'X1'. If several cars match, the first one is taken.
  return (
    <>
      <Typography accessibilityRole="header" size={20}>
        {askQuestion.model}
      </Typography>
      <QueryView
        query={units}
        loading={listStateLoader}
        empty={<ListStateEmpty icon={IconEnum.Car} title={common.nothingFound} />}
      >
        {(profiles) =>
          profiles.map((item) => (
            <ZavozTelematicsChooseCarItem
              key={item.id}
              item={item}
              car={cars.find(({ vin, mainInfo }) => (vin || mainInfo?.vin) === item.vin)}
              imagesMap={imagesMap}
              onPress={() => onChoose(item.vin ?? '')}
            />
          ))
        }
      </QueryView>
    </>
  );
}

interface ChooseCarItemProps {
  item: TelematicsProfile;
  /** Undefined if the car is not in the garage. */
  car?: ClientCar;
  imagesMap?: CarImagesMap;
  onPress: () => void;
}

/**
 * A component of its own because it calls a query hook for its car: hooks must not be called
 * inside the `map` callback of the list. Without a name for the car, the row shows just the
 * picture and the VIN.
 */
function ZavozTelematicsChooseCarItem({ item, car, imagesMap, onPress }: ChooseCarItemProps) {
  const { primary400BC } = useThemedStyles();
  // Only the colour is taken from the details. Everything else comes from `car`.
  const { data: details, isLoading } = useCarByIdQuery(car?.carId);
  const name = getCarName(car);
  // No picture is chosen while the details are loading, because the colour that takes part in the
  // choice is not known yet. Spreading an undefined `car` is allowed and adds no fields.
  const picture = isLoading
    ? undefined
    : extractCarImageOrFallback({ ...car, colorId: details?.colorId }, imagesMap);

  return (
    <StyledTouchableOpacity testID="ZAVOZ_SUPPORT.CAR" style={[styles.card, primary400BC]} onPress={onPress}>
      <CarPicture uri={picture} style={styles.picture} />
      {!!name && (
        <Typography fontWeight={600} textAlign="center">
          {name}
        </Typography>
      )}
      <Typography size={14} textAlign="center" numberOfLines={1}>
        {item.vin}
      </Typography>
    </StyledTouchableOpacity>
  );
}

/**
 * `overflow: 'hidden'` clips the image to the rounded corners of its container.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderWidth: 1, borderRadius: 20 },
  picture: { height: 150, marginBottom: 16, borderRadius: 20, overflow: 'hidden' },
});
