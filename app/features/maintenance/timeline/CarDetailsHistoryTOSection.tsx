/*
 * Leads from a car to its maintenance plan. The service book and the regulations are loaded by the
 * backend's id, and `findNextMaintenance` combines them with the purchase date and the present
 * time. The result decides between the reminder card and a plain button, and both open the same
 * timeline.
 */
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

/** Shows the next maintenance, or a button that opens the maintenance plan. */
export function CarDetailsHistoryTOSection({ currentClientCar }: { currentClientCar?: ClientCar }) {
  const { myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  // Undefined as long as there is no car; the two queries and the route then receive undefined
  // too.
  const backendCarId = currentClientCar?.mainInfo?.id;
  const serviceBook = useCarMaintenancesQuery(backendCarId);
  const set = useMaintenanceRegulationSetQuery(backendCarId);
  // While the service book is loading, no visit seems to be done, so the wrong maintenance would be next.
  const isKnown = useQueryState(serviceBook, set).status === 'ready';
  // Empty lists stand in for data that has not arrived, so the calculation below can run on each
  // render. Its result is shown only once `isKnown` is true.
  const [entries, regulations] = [serviceBook.data ?? [], set.data?.regulations ?? []];

  const dateOfPurchase = getPurchaseDate(currentClientCar);
  const { next, lastMileage } = findNextMaintenance({ regulations, entries, dateOfPurchase }, new Date());
  const openTimeline = () => navigation.navigate('HistoryTO', { backendCarId });

  // Both parts are needed: a maintenance must be found, and it must come from loaded data. In the
  // remaining cases, such as loading or a plan with nothing left to do, the button below still
  // gives access to the timeline.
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
        // The event is not awaited, so opening the timeline does not depend on how long tracking
        // takes.
        void trackAnalyticsEvent('press_GarageDetailsMaintenanceDocs');
        openTimeline();
      }}
    />
  );
}
