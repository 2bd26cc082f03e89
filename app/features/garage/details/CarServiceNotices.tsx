import {
  useCarServiceEvents,
  useScheduledServiceRecordsQuery,
} from '@/features/cars/dealerSystem/serviceVisitQueries';
import { ServiceRecordItem } from '@/features/maintenance/visits/ServiceRecordItem';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';

import { ServiceButton } from './ServiceButton';

interface CarServiceNoticesProps {
  carId: number;
  vin: string;
  hasServiceEvent?: boolean;
}

/** The next booked visit, and recalls and other service events. */
export function CarServiceNotices({ carId, vin, hasServiceEvent = false }: CarServiceNoticesProps) {
  const navigation = useAppNavigation();
  const { search } = useRouteParams('CarDetails');
  const nextVisit = useScheduledServiceRecordsQuery().data?.find(({ CarId }) => CarId === carId);
  const events = useCarServiceEvents(vin).data?.pages.flatMap(({ data }) => data) ?? [];

  return (
    <>
      {nextVisit && (
        <StyledTouchableOpacity onPress={() => navigation.navigate('ServiceRecords', { carId, search })}>
          <ServiceRecordItem recordItem={nextVisit} />
        </StyledTouchableOpacity>
      )}
      {hasServiceEvent && <ServiceButton carId={carId} events={events} />}
    </>
  );
}
