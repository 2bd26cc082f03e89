import type { ClientCar } from '@/features/cars/ClientCar';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { IconEnum } from '@/ui/theme/icons';

import { HistoryTONextMaintenanceReminder } from './HistoryTONextMaintenanceReminder';
import { useCarMaintenancesQuery, useMaintenanceRegulationSetQuery } from '../regulationQueries';
import { getPurchaseDate } from '../serviceBook';
import { findNextMaintenance } from './rules/planTimeline';

/** The car's next maintenance, or the way to the maintenance advice. */
export function CarDetailsHistoryTOSection({ currentClientCar }: { currentClientCar?: ClientCar }) {
  const { myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  const backendCarId = currentClientCar?.mainInfo?.id;
  const serviceBook = useCarMaintenancesQuery(backendCarId);
  const set = useMaintenanceRegulationSetQuery(backendCarId);
  // A service book that has not arrived would read as one without a visit.
  const isKnown = useQueryState(serviceBook, set).status === 'ready';
  const [entries, regulations] = [serviceBook.data ?? [], set.data?.regulations ?? []];

  const dateOfPurchase = getPurchaseDate(currentClientCar);
  const { next, lastMileage } = findNextMaintenance({ regulations, entries, dateOfPurchase }, new Date());
  const openTimeline = () => navigation.navigate('HistoryTO', { backendCarId });

  if (next && isKnown) {
    return (
      <HistoryTONextMaintenanceReminder
        isCarDetail
        nextMaintenanceRegulation={next}
        dateOfPurchase={dateOfPurchase}
        mileage={lastMileage}
        onPress={openTimeline}
      />
    );
  }
  return (
    <ButtonWithIcon
      styleVariant={ButtonStyleVariantEnum.Black}
      leftIcon={IconEnum.Document}
      text={myGarage.serviceRecommendations}
      onPress={() => {
        void trackAnalyticsEvent('press_GarageDetailsMaintenanceDocs');
        openTimeline();
      }}
    />
  );
}
