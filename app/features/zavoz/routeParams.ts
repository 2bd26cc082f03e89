import type { RouteId } from '@/navigation/routeId';

/** The car a Zavoz screen is about; the screens hand the whole record on to each other. */
type ZavozCarParams = { vin: string; carId?: RouteId; carBrandId?: number; unitId?: string };

export type ZavozRouteParams = {
  ZavozTelematicsRemoteControl: ZavozCarParams;
  ZavozTelematicsProfile: ZavozCarParams;
  ZavozTelematicsActivation:
    { vin?: string; carId?: RouteId; carBrandId?: number; dealerPointId?: RouteId } | undefined;
  ZavozTelematicsLocation: { vin: string };
  ZavozTelematicsOnboarding: ZavozCarParams & { backOnClose?: boolean };
  ZavozTelematicsSupport: { vin?: string; subjectType?: string; isFromZavoz?: boolean } | undefined;
  ZavozBlockSettings: { unitId: string; carId?: RouteId; vin?: string };
  ZavozHistory: { unitId: string; vin: string };
  ZavozHistoryTrip: { tripPoints: object[]; startDate: string; endDate?: string; distanceKm?: number };
  ZavozHistoryTripsList: { unitId: string; vin?: string };
  ZavozSettings: ZavozCarParams;
  ZavozTariff: ZavozCarParams;
  ZavozTariffsList: ZavozCarParams;
  ZavozTariffOrder: { tariff: object; vin: string; carId?: RouteId };
  ZavozTariffDetail: { tariffId: string };
  ZavozPayment: { paymentUrl: string; vin: string; tariffId?: string; bookingId?: string };
  ZavozTariffOrderConfirmation: {
    tariff: object;
    vin: string;
    carId?: RouteId;
    carBrandId?: number;
    count?: number;
    autoPayment?: boolean;
    promoCode?: string;
  };
  ZavozDrivingStyleScreen: { unitId: string; licensePlateNumber: string; vin?: string };
};
