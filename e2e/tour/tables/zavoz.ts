import type { ZavozRouteParams } from '@/features/zavoz/routeParams';

import type { TourTable } from '../stop';

export const zavozTour: TourTable<ZavozRouteParams> = {
  ZavozTelematicsRemoteControl: 'unbuilt',
  ZavozTelematicsProfile: 'unbuilt',
  ZavozTelematicsActivation: 'unbuilt',
  ZavozTelematicsLocation: 'unbuilt',
  ZavozTelematicsOnboarding: 'unbuilt',
  ZavozTelematicsSupport: 'unbuilt',
  ZavozBlockSettings: 'unbuilt',
  ZavozHistory: 'unbuilt',
  ZavozHistoryTrip: 'unbuilt',
  ZavozHistoryTripsList: 'unbuilt',
  ZavozSettings: 'unbuilt',
  ZavozTariff: 'unbuilt',
  ZavozTariffsList: 'unbuilt',
  ZavozTariffOrder: 'unbuilt',
  ZavozTariffDetail: 'unbuilt',
  ZavozPayment: 'unbuilt',
  ZavozTariffOrderConfirmation: 'unbuilt',
  ZavozDrivingStyleScreen: 'unbuilt',
};
