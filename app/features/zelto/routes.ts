import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { ZeltoRouteParams } from './routeParams';

export const zeltoRoutes: RouteTable<ZeltoRouteParams> = {
  ZeltoTelematicsPreparationList: { screen: UnbuiltScreen },
  ZeltoTelematicsPreparationConfig: { screen: UnbuiltScreen },
  ZeltoTelematicsOnboarding: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsOnboardingScreen')).ZeltoTelematicsOnboardingScreen,
    ),
  },
  ZeltoTelematicsActivation: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsActivation')).ZeltoTelematicsActivation,
    ),
  },
  ZeltoTelematicsCodeSetup: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsCodeSetup')).ZeltoTelematicsCodeSetup,
    ),
  },
  ZeltoTelematicsRemoteControl: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsRemoteControl')).ZeltoTelematicsRemoteControl,
    ),
  },
  ZeltoTelematicsMainControl: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsMainControl')).ZeltoTelematicsMainControl,
    ),
  },
  ZeltoTelematicsClimateControl: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsClimateControl')).ZeltoTelematicsClimateControl,
    ),
  },
  ZeltoTelematicsMap: { screen: UnbuiltScreen, options: { gestureEnabled: false } },
  ZeltoTelematicsZoneList: { screen: UnbuiltScreen },
  ZeltoTelematicsZoneEdit: { screen: UnbuiltScreen },
  ZeltoTelematicsZoneView: { screen: UnbuiltScreen },
  ZeltoTelematicsDriveList: { screen: UnbuiltScreen },
  ZeltoTelematicsDriveEdit: { screen: UnbuiltScreen },
  ZeltoTelematicsChargeList: { screen: UnbuiltScreen },
  ZeltoTelematicsChargeEdit: { screen: UnbuiltScreen },
  ZeltoTelematicsShareList: { screen: UnbuiltScreen },
  ZeltoTelematicsShareEdit: { screen: UnbuiltScreen },
  ZeltoTelematicsSettings: { screen: UnbuiltScreen },
  ZeltoTelematicsConfigEdit: { screen: UnbuiltScreen },
  ZeltoTelematicsAutorunConfig: { screen: UnbuiltScreen },
  ZeltoTelematicsQrCode: { screen: UnbuiltScreen },
  ZeltoTelematicsReportProblem: { screen: UnbuiltScreen },
};
