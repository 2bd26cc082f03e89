import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CarImagesMap } from '@/features/cars/carImages/carImageMap';
import type { ByVin, ClientCar } from '@/features/cars/ClientCar';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { useSearchField } from '@/ui/kit/forms/useSearchField';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { IconEnum } from '@/ui/theme/icons';

import { useJobItemsCheckQuery } from '../../jobs/queries';
import { GarageSectionTitle } from '../GarageSectionTitle';
import { CarsCount } from './CarsCount';
import { GarageCarItem } from './GarageCarItem';

const SEARCH_DEBOUNCE_MS = 500;

interface GarageCarListProps {
  cars: readonly ClientCar[];
  carsImages?: CarImagesMap;
  setSearch: (text: string) => void;
  hasNextPage: boolean;
  fetchNextPage: () => void;
  isFetchingNextPage: boolean;
  isLoading: boolean;
}

/** A list with search and checkboxes, for owners of many cars. Not scrollable itself: the tab scrolls. */
export function GarageCarList({
  cars,
  carsImages,
  setSearch,
  hasNextPage,
  fetchNextPage,
  isFetchingNextPage,
  isLoading,
}: GarageCarListProps) {
  const { arvel, common } = useLocale().translations;
  const searchField = useSearchField(setSearch, SEARCH_DEBOUNCE_MS);

  const carVinNumbers: ByVin<boolean> = useMemo(
    () => Object.fromEntries(cars.map(({ vin }) => [vin, false])),
    [cars],
  );
  const { data: runningJobs } = useJobItemsCheckQuery(carVinNumbers, { enabled: cars.length > 0 });

  // Cars stay selected after a new search, so that the user can collect them with several searches.
  const [ticks, setTicks] = useState(carVinNumbers);
  const tick = useCallback(
    (vin: string, isTicked: boolean) => setTicks((all) => ({ ...all, [vin]: isTicked })),
    [],
  );
  const vinList = Object.keys(ticks).filter((vin) => ticks[vin]);

  return (
    <>
      <View testID="CAR_LIST" style={sharedLayoutStyles.gap16}>
        <SearchInput {...searchField} placeholder={arvel.search} isLoading={isLoading} />
        <CarsCount />
        {cars.map((car) => (
          <GarageCarItem
            key={car.vin}
            item={car}
            carsImages={carsImages}
            runningJobs={runningJobs?.[car.vin]}
            isTicked={!!ticks[car.vin]}
            onTick={tick}
          />
        ))}
        {isFetchingNextPage && <Empty isLoading />}
        {hasNextPage && (
          <ButtonWithText
            text={common.showMore}
            styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
            onPress={fetchNextPage}
          />
        )}
      </View>
      {vinList.length > 0 && <ConnectServices vinList={vinList} />}
    </>
  );
}

function ConnectServices({ vinList }: { vinList: string[] }) {
  const { appSurvey, myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  const look = { simpleLeftIcon: true, rightIcon: null, textSize: 14, style: styles.service } as const;

  return (
    <View testID="CONNECT_SERVICES">
      <GarageSectionTitle>{myGarage.connectServices}</GarageSectionTitle>
      <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap12]}>
        <ButtonWithIcon
          {...look}
          leftIcon={IconEnum.Car}
          text={appSurvey.expectationQuestion.options.telematics}
          onPress={() => navigation.navigate('ZeltoTelematicsActivation', { isAll: false, vinList })}
        />
        <ButtonWithIcon
          {...look}
          styleVariant={ButtonStyleVariantEnum.Black}
          leftIcon={IconEnum.Location}
          text={myGarage.roadsideAssistance}
          onPress={() => navigation.navigate('VidodCardsActivation', { isAll: false, vinList })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ service: { flex: 1, paddingVertical: 12 } });
