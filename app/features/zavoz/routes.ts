import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { ZavozRouteParams } from './routeParams';

export const zavozRoutes: RouteTable<ZavozRouteParams> = {
  ZavozTelematicsRemoteControl: { screen: UnbuiltScreen },
  ZavozTelematicsProfile: { screen: UnbuiltScreen },
  ZavozTelematicsActivation: { screen: UnbuiltScreen },
  ZavozTelematicsLocation: { screen: UnbuiltScreen },
  ZavozTelematicsOnboarding: { screen: UnbuiltScreen },
  ZavozTelematicsSupport: { screen: UnbuiltScreen },
  ZavozBlockSettings: { screen: UnbuiltScreen },
  ZavozHistory: { screen: UnbuiltScreen },
  ZavozHistoryTrip: { screen: UnbuiltScreen },
  ZavozHistoryTripsList: { screen: UnbuiltScreen },
  ZavozSettings: { screen: UnbuiltScreen },
  ZavozTariff: { screen: UnbuiltScreen },
  ZavozTariffsList: { screen: UnbuiltScreen },
  ZavozTariffOrder: { screen: UnbuiltScreen },
  ZavozTariffDetail: { screen: UnbuiltScreen },
  ZavozPayment: { screen: UnbuiltScreen },
  ZavozTariffOrderConfirmation: { screen: UnbuiltScreen },
  ZavozDrivingStyleScreen: { screen: UnbuiltScreen },
};
