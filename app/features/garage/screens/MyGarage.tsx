import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import { UserProfileTopBar } from '@/features/profile/UserProfileTopBar';
import { GeneralHotLine } from '@/features/service/roadAssistance/GeneralHotLine';
import { getIsCarActivated } from '@/features/zelto/getIsCarActivated';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Sections } from '@/ui/kit/boundaries/Sections';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { IconEnum } from '@/ui/theme/icons';

import { BrandChangeSection } from '../tab/brands/BrandChangeSection';
import { CarCarousel } from '../tab/carousel/CarCarousel';
import { EmptyGarage } from '../tab/EmptyGarage';
import { GarageEntries } from '../tab/GarageEntries';
import { GarageLoading } from '../tab/GarageLoading';
import { GarageTitle } from '../tab/GarageTitle';
import { GarageCarList } from '../tab/list/GarageCarList';
import { TelematicsPanel } from '../tab/TelematicsPanel';
import { useGarageCars } from '../tab/useGarageCars';
import { useGarageView } from '../tab/useGarageView';

const { contentAboveTabBar, forceFullWidth, mb24, paddingHorizontal, pt8 } = sharedLayoutStyles;

const toTheRight = { marginLeft: 'auto', marginRight: 16 } as const;

export function MyGarage() {
  const view = useGarageView();
  const garage = useGarageCars(view.search);
  const { cars, carsTrouble, vehiclesTrouble } = garage;
  // Keep the search field if nothing was found.
  const isEmpty = cars.length === 0 && !view.search && !garage.isSearching;

  if (isEmpty && garage.isLoading) return <GarageLoading />;

  const renderWithoutCars = () => {
    if (carsTrouble) {
      return (
        <>
          <LoadFailure {...carsTrouble} />
          <GeneralHotLine />
        </>
      );
    }
    return (
      <>
        {vehiclesTrouble && <LoadFailure isCompact {...vehiclesTrouble} />}
        <EmptyGarage />
      </>
    );
  };

  return (
    <FullScreenBackLayout
      useScrollView
      isBackgroundStaticImage
      testID="GARAGE_SCREEN"
      keyboardDismissMode="on-drag"
      renderTopBar={<UserProfileTopBar storiesPosition={StoriesResponsePositionEnum.GarageHeader} />}
      refreshControl={<CustomRefreshControl onRefresh={garage.refresh} />}
      contentContainerStyle={[paddingHorizontal, pt8, contentAboveTabBar]}
    >
      {isEmpty ? (
        renderWithoutCars()
      ) : (
        <Sections>
          <BrandChangeSection containerStyle={mb24} />
          <GarageTitle>
            {view.isCarousel && garage.isLoading && <ActivityIndicator style={toTheRight} />}
            <ModeSwitch isCarousel={view.isCarousel} onPress={view.switchMode} />
          </GarageTitle>
          {view.isCarousel ? (
            <CarCarousel
              testID="CAR_CAROUSEL"
              data={cars}
              imagesMap={garage.images}
              setIsTelematicsInfoShown={view.setIsTelematicsInfoShown}
              style={forceFullWidth}
              onEndReached={carsTrouble ? undefined : garage.fetchNextPage}
            />
          ) : (
            <GarageCarList
              cars={cars}
              carsImages={garage.images}
              setSearch={view.setSearch}
              hasNextPage={garage.hasNextPage}
              fetchNextPage={garage.fetchNextPage}
              isFetchingNextPage={garage.isFetchingNextPage}
              isLoading={garage.isLoading || garage.isSearching}
            />
          )}
          {carsTrouble && <LoadFailure isCompact {...carsTrouble} />}
          <TelematicsPanel
            isShown={view.isTelematicsInfoShown}
            hasActivatedCar={cars.some(({ authorizationType }) => getIsCarActivated(authorizationType))}
          />
          <GarageEntries cars={cars} isTelematicsInfoShown={view.isTelematicsInfoShown} />
        </Sections>
      )}
    </FullScreenBackLayout>
  );
}

function ModeSwitch({ isCarousel, onPress }: { isCarousel: boolean; onPress: () => void }) {
  const { showAsCards, showAsList } = useLocale().translations.screenReader;
  return (
    <StyledTouchableOpacity
      accessibilityLabel={isCarousel ? showAsList : showAsCards}
      hitSlop={UXTapZone}
      onPress={onPress}
    >
      <Typography icon={isCarousel ? IconEnum.Burger : IconEnum.Cards} size={24} />
    </StyledTouchableOpacity>
  );
}
