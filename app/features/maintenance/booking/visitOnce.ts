import { navigateTo } from '@/navigation/navigationRef';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { offerCall } from '@/ui/kit/actionModal/offerCall';
import type { WayToCheck } from '@/ui/kit/requests/sentRequests';

interface SentVisit {
  /** `carId` is missing if the car is not the user's own. The dealer system lists no visits of such cars. */
  car: { carId?: number | null; vin?: string | null };
  dealerPhone?: string;
}

/** Shared by all forms that book a visit, so that two forms cannot book the same car at once. */
export const visitOnce = {
  getKey: ({ car }: SentVisit) => `visit ${car.carId ?? car.vin}`,
  getWay: ({ car: { carId }, dealerPhone }: SentVisit): WayToCheck => {
    const { visit, bookedVisits } = localizedStrings.alerts.sentRequests;
    return {
      title: visit,
      ...(carId
        ? { hyperText: bookedVisits, onHyperTextPress: () => navigateTo('ServiceRecords', { carId }) }
        : offerCall(dealerPhone)),
    };
  },
};
