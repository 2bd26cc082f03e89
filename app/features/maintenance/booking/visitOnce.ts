import { navigateTo } from '@/navigation/navigationRef';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { offerCall } from '@/ui/kit/actionModal/offerCall';
import type { WayToLook } from '@/ui/kit/requests/sentRequests';

interface SentVisit {
  /** The dealer system lists the visits of the user's own cars only; others have no `carId`. */
  car: { carId?: number | null; vin?: string | null };
  dealerPhone?: string;
}

/** The option `once` of `useSend` for all forms that book a visit, so that none sends while another one does. */
export const visitOnce = {
  getKey: ({ car }: SentVisit) => `visit ${car.carId ?? car.vin}`,
  getWay: ({ car: { carId }, dealerPhone }: SentVisit): WayToLook => {
    const { visit, bookedVisits } = localizedStrings.alerts.sentRequests;
    return {
      title: visit,
      ...(carId
        ? { hyperText: bookedVisits, onHyperTextPress: () => navigateTo('ServiceRecords', { carId }) }
        : offerCall(dealerPhone)),
    };
  },
};
