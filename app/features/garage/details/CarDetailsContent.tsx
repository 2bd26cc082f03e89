/*
 * Lays out the details of one car, from its service history and technical data to the buttons for
 * assistance, surveys and service, with the news at the end. It works with two records: `car`
 * supplies the technical data and the model name, while the optional `currentClientCar` supplies
 * the history, the survey flag and the brand. The dealer system's id links the actions, since the
 * buttons pass it on to the screens they open.
 */
import { View } from 'react-native';

import type { ExternalCarDetailResponse } from '@/api/users/externalCarRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import { CarDetailsHistoryTOSection } from '@/features/maintenance/timeline/CarDetailsHistoryTOSection';
import { SmallNewsCarousel } from '@/features/news/publications/SmallNewsCarousel';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { Container } from '@/ui/kit/layout/Container';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { CarMenu } from './CarMenu';
import { GarageTechDetails } from './techData/GarageTechDetails';
import { ShortAccordion } from './techData/ShortAccordion';
import { ShortGarageTechDetails } from './techData/ShortGarageTechDetails';
import { VisitSurveyButton } from './VisitSurveyButton';

interface CarDetailsContentProps {
  /** The dealer system's id. */
  carId: number;
  car: ExternalCarDetailResponse;
  /**
   * If it is undefined, the screen still renders: the purchase survey button is hidden, and
   * roadside assistance opens without a brand.
   */
  currentClientCar?: ClientCar;
}

export function CarDetailsContent({ carId, car, currentClientCar }: CarDetailsContentProps) {
  const { carService, common, myGarage, news } = useLocale().translations;
  const navigation = useAppNavigation();
  // Comes from this screen's own route and is passed on unchanged to roadside assistance and
  // service booking, but not to the survey.
  const { search } = useRouteParams('CarDetails');

  // `||` also skips an empty VIN, so the one from `car` is used next, and an empty string only if
  // both are missing.
  const openRoadAssistance = () =>
    navigation.navigate('RoadAssistance', {
      brand: currentClientCar?.brandId,
      carId,
      vin: currentClientCar?.vin || car.vin || '',
      search,
    });
  const scheduleService = () => {
    // Not awaited, so the navigation does not wait for the analytics event.
    void trackAnalyticsEvent('press_GarageDetailsScheduleService');
    navigation.navigate('ScheduleService', { carId, search });
  };

  // The news heading is the last item in the container, and the carousel follows right after it,
  // outside. Anything added between them would separate the heading from its content, and moving
  // the carousel inside would subject it to the container's layout. `ShortAccordion` gets the
  // short technical data as its children and the full data as `expandedChildren`.
  return (
    <View>
      <Container isFlex={false} style={sharedLayoutStyles.gap16}>
        <CarDetailsHistoryTOSection currentClientCar={currentClientCar} />
        <Typography size={20} fontWeight={300} accessibilityRole="header" style={sharedLayoutStyles.mt8}>
          {myGarage.info}
        </Typography>
        <ShortAccordion
          label={common.more}
          expandedLabel={common.hide}
          expandedChildren={<GarageTechDetails car={car} />}
        >
          <ShortGarageTechDetails car={car} />
        </ShortAccordion>

        {currentClientCar?.hasSurveySSI && (
          <ButtonWithIcon
            leftIcon={IconEnum.Document}
            text={carService.buyCarFeedbackAction}
            onPress={() => navigation.navigate('SSISurvey', { lsCarId: carId })}
          />
        )}
        <ButtonWithIcon
          styleVariant={ButtonStyleVariantEnum.White}
          leftIcon={IconEnum.CarHelp32}
          text={myGarage.roadsideAssistance}
          onPress={openRoadAssistance}
        />
        <VisitSurveyButton carId={carId} />
        <CarMenu carId={carId} clientCar={currentClientCar} modelName={car.modelName} />

        <View>
          <SectionHeading style={sharedLayoutStyles.mt16}>{myGarage.service}</SectionHeading>
          <ButtonWithIcon
            styleVariant={ButtonStyleVariantEnum.Black}
            rightIcon={IconEnum.ArrowRight}
            text={myGarage.scheduleService}
            onPress={scheduleService}
          />
        </View>
        <SectionHeading style={sharedLayoutStyles.mt16}>{news.news}</SectionHeading>
      </Container>
      <SmallNewsCarousel />
    </View>
  );
}
