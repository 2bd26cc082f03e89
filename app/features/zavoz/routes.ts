import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { ZavozRouteParams } from './routeParams';

export const zavozRoutes: RouteTable<ZavozRouteParams> = {
  ZavozTelematicsRemoteControl: {
    screen: lazyScreen(
      async () => (await import('./screens/ZavozTelematicsRemoteControl')).ZavozTelematicsRemoteControl,
    ),
  },
  ZavozTelematicsProfile: {
    screen: lazyScreen(async () => (await import('./screens/ZavozTelematicsProfile')).ZavozTelematicsProfile),
  },
  ZavozTelematicsActivation: {
    screen: lazyScreen(
      async () => (await import('./screens/ZavozTelematicsActivation')).ZavozTelematicsActivation,
    ),
  },
  ZavozTelematicsLocation: {
    screen: lazyScreen(
      async () => (await import('./screens/ZavozTelematicsLocation')).ZavozTelematicsLocation,
    ),
  },
  ZavozTelematicsOnboarding: {
    screen: lazyScreen(
      async () => (await import('./screens/ZavozTelematicsOnboarding')).ZavozTelematicsOnboarding,
    ),
  },
  ZavozTelematicsSupport: {
    screen: lazyScreen(async () => (await import('./screens/ZavozTelematicsSupport')).ZavozTelematicsSupport),
  },
  ZavozBlockSettings: {
    screen: lazyScreen(async () => (await import('./screens/ZavozBlockSettings')).ZavozBlockSettingsScreen),
  },
  ZavozHistory: {
    screen: lazyScreen(async () => (await import('./screens/ZavozHistoryScreen')).ZavozHistoryScreen),
  },
  ZavozHistoryTrip: {
    screen: lazyScreen(async () => (await import('./screens/ZavozHistoryTripScreen')).ZavozHistoryTripScreen),
  },
  ZavozHistoryTripsList: {
    screen: lazyScreen(
      async () => (await import('./screens/ZavozHistoryTripsListScreen')).ZavozHistoryTripsListScreen,
    ),
  },
  ZavozSettings: {
    screen: lazyScreen(async () => (await import('./screens/ZavozSettingsScreen')).ZavozSettingsScreen),
  },
  ZavozTariff: {
    screen: lazyScreen(async () => (await import('./screens/ZavozTariff')).ZavozTelematicsTarifScreen),
  },
  ZavozTariffsList: {
    screen: lazyScreen(
      async () => (await import('./screens/ZavozTariffsList')).ZavozTelematicsTariffsListScreen,
    ),
  },
  ZavozTariffOrder: {
    screen: lazyScreen(
      async () => (await import('./screens/ZavozTariffOrder')).ZavozTelematicsTariffOrderScreen,
    ),
  },
  ZavozTariffDetail: {
    screen: lazyScreen(
      async () => (await import('./screens/ZavozTariffDetail')).ZavozTelematicsTariffDetailScreen,
    ),
  },
  ZavozPayment: {
    screen: lazyScreen(async () => (await import('./screens/ZavozPayment')).ZavozTelematicsPaymentScreen),
  },
  ZavozTariffOrderConfirmation: {
    screen: lazyScreen(
      async () =>
        (await import('./screens/ZavozTariffOrderConfirmation')).ZavozTelematicsTariffOrderConfirmationScreen,
    ),
  },
  ZavozDrivingStyleScreen: {
    screen: lazyScreen(
      async () => (await import('./screens/ZavozDrivingStyleScreen')).ZavozDrivingStyleScreen,
    ),
  },
};
