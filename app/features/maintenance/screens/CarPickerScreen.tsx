/*
 * Lets the user search for a car, tick it and continue to another route with it. The search text
 * goes through a debounce into `useCarsController`, whose paged result fills the list. The ticked
 * car is kept as a whole object in local state, so it outlives a search that no longer lists it.
 * On submit the car's ids and a suitable search text are merged into the params of the target
 * route.
 */
import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { getCarImagesRequestParam } from '@/features/cars/carImages/carImageMap';
import { useManyCarImagesQuery } from '@/features/cars/carImages/queries';
import type { ClientCar } from '@/features/cars/ClientCar';
import type { ExternalCarsPage } from '@/features/cars/lsCarQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { CarListItemCard } from '@/features/garage/cards/CarListItemCard';
import { GeneralHotLine } from '@/features/service/roadAssistance/GeneralHotLine';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { DEFAULT_CARS_TAKE_MINOR } from '@/services/constants/limits';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { RadioWithLabel } from '@/ui/kit/choices/RadioWithLabel';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { useSearchField } from '@/ui/kit/forms/useSearchField';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useLayout } from '@/ui/kit/layout/useLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { Empty } from '@/ui/kit/listStates/Empty';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

/**
 * The delay before typed text reaches the query, so that a request is not sent for each letter.
 */
const SEARCH_DEBOUNCE_MS = 1000;
/**
 * A lower estimate of the row height, used to judge whether the loaded cars can fill the list.
 */
const MIN_ROW_HEIGHT = 60;

/**
 * A page holds its cars as a record, so the values are taken out as an array for the paged list.
 */
const listCars = (page: ExternalCarsPage) => Object.values(page.data);

/** The user chooses a car, which is passed to the route in `nextScreen` or `backPickerToScreen`. */
export function CarPickerScreen() {
  const { arvel, askQuestion, carPicker, common } = useLocale().translations;
  const { title, nextScreen } = useRouteParams('CarPicker') ?? {};
  const { marginBottomHorizontal } = useSafeAreaStyles();
  const [search, setSearch] = useState('');
  const searchField = useSearchField(setSearch, SEARCH_DEBOUNCE_MS);
  const [ticked, setTicked] = useState<ClientCar>();
  const [error, setError] = useState('');
  const openTarget = useOpenTarget();

  // The ticked VIN goes in with the search, and `currentClientCar` comes back for it. `submit`
  // needs both results.
  const { general, currentClientCar, lsCarsInfiniteQuery } = useCarsController({
    search,
    vin: ticked?.vin,
    lsCarsTakeCount: DEFAULT_CARS_TAKE_MINOR,
    includeTelematicsCars: false,
  });
  const pages = usePagedList(lsCarsInfiniteQuery, listCars);
  const images = useManyCarImagesQuery(getCarImagesRequestParam(general.cars)).data;
  // Hides the cars while they are loading, so the list falls back to its loading state.
  const cars = general.areCarsLoading ? [] : general.cars;
  // Placeholder data means that the rows still belong to the previous search while the new one is
  // being fetched.
  const isSearching = lsCarsInfiniteQuery.isPlaceholderData;

  // `onEndReached` is not called if the list is too short to scroll, so load pages until the screen is full.
  const listLayout = useLayout();
  // Has no dependency list, so it runs after every render and checks again once a page has
  // arrived. In a list 600 high, 5 cars count as 300 and more are loaded; 10 cars count as 600 and
  // loading stops. An empty list never triggers it. `loadMore` must cope with repeated calls, as
  // renders without new cars get here too.
  useEffect(() => {
    if (cars.length > 0 && cars.length * MIN_ROW_HEIGHT < listLayout.height) pages.loadMore();
  });

  const submit = () => {
    // Also clears the message of an earlier attempt once a car is ticked.
    setError(ticked ? '' : carPicker.pickCarIsNeeded);
    // The next screen loads only the cars that match `search`, so it must match the chosen car.
    if (ticked)
      openTarget(currentClientCar ?? ticked, currentClientCar && !isSearching ? search : ticked.vin);
  };
  // Sets the search directly as well, so the full list returns without waiting for the debounce.
  const clearSearch = () => {
    searchField.onButtonPress();
    setSearch('');
  };

  // `clearSearch` stands after the spread field props and so replaces their `onButtonPress`. The
  // ticked row is found by VIN, not by object identity, because a refetch can deliver new objects
  // for the same cars.
  return (
    <FullScreenBackLayout
      testID="CAR_PICKER"
      renderTopBar={<HeaderWithBackButton text={title || askQuestion.model} />}
    >
      <SearchInput
        {...searchField}
        placeholder={arvel.search}
        isLoading={isSearching}
        containerStyle={sharedLayoutStyles.marginHorizontal}
        onButtonPress={clearSearch}
      />
      <FlatList
        {...pages.listProps}
        data={cars}
        extraData={[ticked, images]}
        keyExtractor={({ vin }) => vin}
        renderItem={({ item }) => (
          <RadioWithLabel
            value={item}
            checked={item.vin === ticked?.vin}
            textElement={<CarListItemCard car={item} carsImages={images} style={styles.car} />}
            onChange={setTicked}
          />
        )}
        ListEmptyComponent={
          general.areCarsLoading ? (
            loading
          ) : (
            <QueryView query={pages} loading={loading} empty={<NothingFound />} />
          )
        }
        contentContainerStyle={[sharedLayoutStyles.commonList, sharedLayoutStyles.gap16]}
        onLayout={listLayout.onLayout}
      />
      {nextScreen === 'RoadAssistance' && <GeneralHotLine />}
      <ErrorMessage message={error} size={16} textAlign="center" style={sharedLayoutStyles.mt8} />
      <ButtonWithText
        text={common.continue}
        style={[marginBottomHorizontal, sharedLayoutStyles.mt8]}
        onPress={submit}
      />
    </FullScreenBackLayout>
  );
}

/**
 * Read only during rendering, when the module has been fully evaluated, so it can stand below the
 * component that uses it.
 */
const loading = <Empty isLoading containerStyle={sharedLayoutStyles.flexGrow} />;

/**
 * Returns the function that hands the car over. It reads the targets from the picker's own route
 * params: `nextScreen` is tried first, then `backPickerToScreen`, and without either an error
 * toast appears.
 */
function useOpenTarget() {
  const { errorBoundary } = useLocale().translations;
  const { nextScreen, backPickerToScreen, additionalParams } = useRouteParams('CarPicker') ?? {};
  const navigation = useAppNavigation();
  const { returnTo } = useSafeNavigation();
  const showError = useErrorToast();

  return ({ carId, vin, mainInfo, brandId }: ClientCar, search: string) => {
    // The car's fields come after `additionalParams` and win if a name occurs in both. One object
    // serves all targets: the maintenance plan reads `backendCarId`, for example, and the booking
    // form reads `search`. `backendCarId` is undefined for a car without `mainInfo`.
    const params = { ...additionalParams, carId, vin, backendCarId: mainInfo?.id, search, brand: brandId };
    if (nextScreen) navigation.dispatch(CommonActions.navigate(nextScreen, params));
    else if (backPickerToScreen) returnTo(backPickerToScreen, params);
    else showError(errorBoundary.title);
  };
}

const styles = StyleSheet.create({ car: { marginLeft: 0 } });
