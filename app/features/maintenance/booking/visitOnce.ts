import { navigateTo } from '@/navigation/navigationRef';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { formatDate } from '@/services/utils/dates';
import { offerCall } from '@/ui/kit/actionModal/offerCall';
import type { WayToLook } from '@/ui/kit/requests/sentRequests';

interface SentVisit {
  /** The dealer system lists the visits of the user's own cars only; others have no `carId`. */
  car: { carId?: number | null; vin?: string | null };
  date: Date;
  dealerPhone?: string;
}

/** The option `once` of `useSend` for all forms that book a visit, so that none sends while another one does. */
export const visitOnce = {
  getKey: ({ car }: SentVisit) => `visit ${car.carId ?? car.vin}`,
  getWay: ({ car: { carId }, date, dealerPhone }: SentVisit): WayToLook => {
    const { alerts, formatString, myGarage } = localizedStrings;
    return {
      title: formatString(alerts.sentRequests.visit, formatDate(date, 'dd.MM.yyyy')),
      ...(carId
        ? {
            hyperText: myGarage.menu.scheduleServiceVisits,
            onHyperTextPress: () => navigateTo('ServiceRecords', { carId }),
          }
        : offerCall(dealerPhone)),
    };
  },
};
