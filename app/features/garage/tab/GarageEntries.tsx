import { StyleSheet, View } from 'react-native';

import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import type { ClientCar } from '@/features/cars/ClientCar';
import { FavoriteDealerSection } from '@/features/dealers/personalDealer/FavoriteDealerSection';
import { StoriesCarousel } from '@/features/news/stories/StoriesCarousel';
import { storiesCarouselStyles } from '@/features/news/stories/storiesCarouselStyles';
import { TelematicsGeneralActivationButton } from '@/features/zavoz/entry/TelematicsGeneralActivationButton';
import { ZavozTelematicsEntryButton } from '@/features/zavoz/entry/ZavozTelematicsEntryButton';
import { useTelematicsProfilesQuery } from '@/features/zavoz/queries';
import { ZeltoTelematicsTireInfo } from '@/features/zelto/widgets/ZeltoTelematicsTireInfo';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useLocale } from '@/services/locale/useLocale';
import { useIsKnown } from '@/services/query/useIsKnown';
import { Sections } from '@/ui/kit/boundaries/Sections';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { CardEntryButton } from '@/ui/kit/buttons/CardEntryButton';
import { BigCard } from '@/ui/kit/cards/BigCard';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { CalendarPicture } from '@/ui/media/artwork/CalendarPicture';
import { DealerMapPicture } from '@/ui/media/artwork/DealerMapPicture';
import { IconEnum } from '@/ui/theme/icons';

import { GarageSectionTitle } from './GarageSectionTitle';
import { ActionCard } from '../cards/ActionCard';
import { Card, CardSize } from '../cards/Card';

const { hidden, mt16, rowBetween } = sharedLayoutStyles;

interface GarageEntriesProps {
  cars: readonly ClientCar[];
  isTelematicsInfoShown: boolean;
}

export function GarageEntries({ cars, isTelematicsInfoShown }: GarageEntriesProps) {
  const { calculatorTO, car, carService, myGarage, news } = useLocale().translations;
  const navigation = useAppNavigation();
  const unitsQuery = useTelematicsProfilesQuery();
  const units = unitsQuery.data ?? [];
  const areUnitsKnown = useIsKnown(unitsQuery);

  const openMap = () => {
    void trackAnalyticsEvent('press_GarageMap');
    navigation.navigate('DealersMap');
  };

  return (
    <Sections>
      <CardEntryButton
        text={carService.carPaint.tryItShowroom}
        icon={IconEnum.Scan3d32}
        iconSize={48}
        style={mt16}
        onPress={() => navigation.navigate('CarPaint')}
      />
      <StoriesCarousel
        storiesPosition={StoriesResponsePositionEnum.GarageMiddle}
        containerStyle={storiesCarouselStyles.fullWidthMT16}
      />
      <ZeltoTelematicsTireInfo containerStyle={!isTelematicsInfoShown && hidden}>
        {isTelematicsInfoShown && <GarageSectionTitle>{myGarage.tires}</GarageSectionTitle>}
      </ZeltoTelematicsTireInfo>

      <Card
        color="white"
        size={CardSize.S}
        borderSize="l"
        iconRight={IconEnum.ArrowRight}
        containerStyle={mt16}
        onClick={() => navigation.navigate('ScheduleService')}
      >
        {myGarage.scheduleService}
      </Card>
      <CardEntryButton
        text={calculatorTO.title}
        icon={IconEnum.Calculator}
        iconSize={84}
        iconContainerStyle={styles.calculator}
        style={mt16}
        onPress={() => navigation.navigate('CalculatorTO')}
      />
      <ButtonWithIcon
        text={myGarage.roadsideAssistance}
        styleVariant={ButtonStyleVariantEnum.White}
        leftIcon={IconEnum.CarHelp32}
        leftIconSize={ButtonIconSizeEnum.Medium}
        style={mt16}
        onPress={() => navigation.navigate('CarPicker', { nextScreen: 'RoadAssistance' })}
      />
      {areUnitsKnown && units.length === 0 && <TelematicsGeneralActivationButton cars={cars} />}
      {units.map((unit) => (
        <ZavozTelematicsEntryButton
          key={unit.id}
          showCarDetails
          telematicsProfile={unit}
          containerStyle={mt16}
        />
      ))}

      <FavoriteDealerSection />

      <GarageSectionTitle>{myGarage.location.map}</GarageSectionTitle>
      <BigCard
        renderImg={
          <View style={styles.toCardEdges}>
            <DealerMapPicture />
          </View>
        }
        onClick={openMap}
      >
        {myGarage.location.mapLabel}
      </BigCard>

      <GarageSectionTitle>{car.frequentlyAskedQuestions}</GarageSectionTitle>
      <View style={rowBetween}>
        <BigCard
          size="s"
          renderImg={<CalendarPicture />}
          onClick={() => navigation.navigate('PublicationNews')}
        >
          {news.news}
        </BigCard>
        <BigCard size="s" color="blue" onClick={() => navigation.navigate('Offers')}>
          {myGarage.specialOffers}
        </BigCard>
      </View>
      {units.length > 0 && <TelematicsGeneralActivationButton cars={cars} />}
      <ActionCard style={mt16} onClick={() => navigation.navigate('AddCar')}>
        {myGarage.addCar}
      </ActionCard>
    </Sections>
  );
}

const styles = StyleSheet.create({
  // Negative margins, because the icon is higher than the card.
  calculator: { height: 48, justifyContent: 'center', marginRight: -12 },
  toCardEdges: { margin: -16 },
});
