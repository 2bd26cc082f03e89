/*
 * Declares which parameters each Zavoz screen receives. The small types at the top hold the shared
 * car, unit and order fields, and the map below combines them by route name. The route table is
 * typed with this map, so the names in both have to agree.
 */
import type { HistoryTrip, TripPoint } from '@/api/telematics/historyRecords';
import type { TariffResponse } from '@/api/telematics/tariffRecords';
import type { RouteId } from '@/navigation/routeId';

import type { ZavozTelematicsSupportTopicsEnum } from './frame/supportTopics';

/** The car of a Zavoz screen. Screens pass the whole object on to the next screen. */
export type ZavozCarParams = { vin: string; carId?: RouteId; carBrandId?: number };

type ZavozUnitParams = ZavozCarParams & { unitId: string };

type TariffOrderParams = ZavozCarParams & { tariff: TariffResponse };

export type ZavozRouteParams = {
  ZavozTelematicsRemoteControl: ZavozCarParams;
  ZavozSettings: ZavozUnitParams;
  ZavozTelematicsProfile: ZavozUnitParams;
  /**
   * May be opened with no parameters at all, so the screen has to cope without a car.
   */
  ZavozTelematicsActivation: (Partial<ZavozCarParams> & { dealerPointId?: RouteId }) | undefined;
  ZavozTelematicsOnboarding: (Partial<ZavozUnitParams> & { backOnClose?: boolean }) | undefined;
  ZavozTelematicsSupport:
    { vin?: string; subjectType?: ZavozTelematicsSupportTopicsEnum; isFromZavoz?: boolean } | undefined;
  ZavozTelematicsLocation: { vin: string };
  ZavozBlockSettings: { unitId: string; vin: string; carId?: RouteId };
  ZavozDrivingStyleScreen: { unitId: string; vin: string; licensePlateNumber: string };
  ZavozHistory: { unitId: string; vin: string };
  ZavozHistoryTripsList: { unitId: string; vin: string };
  /**
   * Carries the trip's data itself instead of an id.
   */
  ZavozHistoryTrip: Pick<HistoryTrip, 'startDate' | 'endDate' | 'distanceKm'> & { tripPoints: TripPoint[] };
  ZavozTariff: ZavozCarParams;
  ZavozTariffsList: ZavozCarParams;
  ZavozTariffDetail: { tariffId: string };
  ZavozTariffOrder: TariffOrderParams;
  /**
   * Adds the user's choices to the same car and tariff that the order screen received.
   */
  ZavozTariffOrderConfirmation: TariffOrderParams & {
    count: number;
    autoPayment: boolean;
    promoCode: string;
  };
  /**
   * The tariff and the booking are both optional, so the screen cannot rely on either.
   */
  ZavozPayment: { paymentUrl: string; vin: string; tariffId?: string; bookingId?: string };
};
