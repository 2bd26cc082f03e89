import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { ZeltoRouteParams } from './routeParams';

export const zeltoRoutes: RouteTable<ZeltoRouteParams> = {
  ZeltoTelematicsPreparationList: {
    screen: lazyScreen(
      async () =>
        (await import('./screens/ZeltoTelematicsPreparationList')).ZeltoTelematicsPreparationListScreen,
    ),
  },
  ZeltoTelematicsPreparationConfig: {
    screen: lazyScreen(
      async () =>
        (await import('./screens/ZeltoTelematicsPreparationConfig')).ZeltoTelematicsPreparationConfigScreen,
    ),
  },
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
  ZeltoTelematicsMap: {
    screen: lazyScreen(async () => (await import('./screens/ZeltoTelematicsMap')).ZeltoTelematicsMap),
    options: { gestureEnabled: false },
  },
  ZeltoTelematicsZoneList: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsZoneList')).ZeltoTelematicsZoneList,
    ),
  },
  ZeltoTelematicsZoneEdit: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsZoneEdit')).ZeltoTelematicsZoneEdit,
    ),
  },
  ZeltoTelematicsZoneView: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsZoneView')).ZeltoTelematicsZoneView,
    ),
  },
  ZeltoTelematicsDriveList: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsDriveList')).ZeltoTelematicsDriveList,
    ),
  },
  ZeltoTelematicsDriveEdit: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsDriveEdit')).ZeltoTelematicsDriveEdit,
    ),
  },
  ZeltoTelematicsChargeList: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsChargeList')).ZeltoTelematicsChargeList,
    ),
  },
  ZeltoTelematicsChargeEdit: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsChargeEdit')).ZeltoTelematicsChargeEdit,
    ),
  },
  ZeltoTelematicsShareList: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsShareList')).ZeltoTelematicsShareList,
    ),
  },
  ZeltoTelematicsShareEdit: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsShareEdit')).ZeltoTelematicsShareEdit,
    ),
  },
  ZeltoTelematicsSettings: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsSettings')).ZeltoTelematicsSettings,
    ),
  },
  ZeltoTelematicsConfigEdit: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsConfigEdit')).ZeltoTelematicsConfigEdit,
    ),
  },
  ZeltoTelematicsAutorunConfig: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsAutorunConfig')).ZeltoTelematicsAutorunConfig,
    ),
  },
  ZeltoTelematicsQrCode: {
    screen: lazyScreen(async () => (await import('./screens/ZeltoTelematicsQrCode')).ZeltoTelematicsQrCode),
  },
  ZeltoTelematicsReportProblem: {
    screen: lazyScreen(
      async () => (await import('./screens/ZeltoTelematicsReportProblem')).ZeltoTelematicsReportProblem,
    ),
  },
};
