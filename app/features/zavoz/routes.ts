/*
 * Maps each Zavoz route name to its screen and, where needed, to an account requirement. Every
 * entry gives `lazyScreen` a function that imports the module and the name of the export to take
 * from it. The import sits inside that function, so listing a screen here does not load its
 * module.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { ZavozRouteParams } from './routeParams';

/**
 * The key is the name used for navigation, and the second argument of `lazyScreen` is the name
 * exported by the module. They often differ: `ZavozTariff` takes `ZavozTelematicsTarifScreen`,
 * spelled with one "f", and `ZavozBlockSettings` takes `ZavozBlockSettingsScreen`. Renaming an
 * exported component therefore means changing its string here, while renaming a key also affects
 * `ZavozRouteParams` and the calls that navigate to it. `needsAccount` is set for activation,
 * support and the tariff order; the other entries leave it out.
 */
export const zavozRoutes: RouteTable<ZavozRouteParams> = {
  ZavozTelematicsRemoteControl: {
    screen: lazyScreen(
      () => import('./screens/ZavozTelematicsRemoteControl'),
      'ZavozTelematicsRemoteControl',
    ),
  },
  ZavozTelematicsProfile: {
    screen: lazyScreen(() => import('./screens/ZavozTelematicsProfile'), 'ZavozTelematicsProfile'),
  },
  ZavozTelematicsActivation: {
    screen: lazyScreen(() => import('./screens/ZavozTelematicsActivation'), 'ZavozTelematicsActivation'),
    needsAccount: true,
  },
  ZavozTelematicsLocation: {
    screen: lazyScreen(() => import('./screens/ZavozTelematicsLocation'), 'ZavozTelematicsLocation'),
  },
  ZavozTelematicsOnboarding: {
    screen: lazyScreen(() => import('./screens/ZavozTelematicsOnboarding'), 'ZavozTelematicsOnboarding'),
  },
  ZavozTelematicsSupport: {
    screen: lazyScreen(() => import('./screens/ZavozTelematicsSupport'), 'ZavozTelematicsSupport'),
    needsAccount: true,
  },
  ZavozBlockSettings: {
    screen: lazyScreen(() => import('./screens/ZavozBlockSettings'), 'ZavozBlockSettingsScreen'),
  },
  ZavozHistory: {
    screen: lazyScreen(() => import('./screens/ZavozHistoryScreen'), 'ZavozHistoryScreen'),
  },
  ZavozHistoryTrip: {
    screen: lazyScreen(() => import('./screens/ZavozHistoryTripScreen'), 'ZavozHistoryTripScreen'),
  },
  ZavozHistoryTripsList: {
    screen: lazyScreen(() => import('./screens/ZavozHistoryTripsListScreen'), 'ZavozHistoryTripsListScreen'),
  },
  ZavozSettings: {
    screen: lazyScreen(() => import('./screens/ZavozSettingsScreen'), 'ZavozSettingsScreen'),
  },
  ZavozTariff: {
    screen: lazyScreen(() => import('./screens/ZavozTariff'), 'ZavozTelematicsTarifScreen'),
  },
  ZavozTariffsList: {
    screen: lazyScreen(() => import('./screens/ZavozTariffsList'), 'ZavozTelematicsTariffsListScreen'),
  },
  ZavozTariffOrder: {
    screen: lazyScreen(() => import('./screens/ZavozTariffOrder'), 'ZavozTelematicsTariffOrderScreen'),
    needsAccount: true,
  },
  ZavozTariffDetail: {
    screen: lazyScreen(() => import('./screens/ZavozTariffDetail'), 'ZavozTelematicsTariffDetailScreen'),
  },
  ZavozPayment: {
    screen: lazyScreen(() => import('./screens/ZavozPayment'), 'ZavozTelematicsPaymentScreen'),
  },
  ZavozTariffOrderConfirmation: {
    screen: lazyScreen(
      () => import('./screens/ZavozTariffOrderConfirmation'),
      'ZavozTelematicsTariffOrderConfirmationScreen',
    ),
  },
  ZavozDrivingStyleScreen: {
    screen: lazyScreen(() => import('./screens/ZavozDrivingStyleScreen'), 'ZavozDrivingStyleScreen'),
  },
};
