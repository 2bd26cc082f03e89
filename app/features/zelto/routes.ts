/*
 * Connects each screen name of the feature to the code that shows it. Every entry passes
 * `lazyScreen` a function with a dynamic `import()` and the name of the export to take from that
 * module, so loading this table doesn't yet run the screen modules. `ZeltoRouteParams` types the
 * table and says what each screen accepts. A few entries add settings: `needsAccount` for
 * activation, code setup and the problem report, and `options` for the map, where the back gesture
 * is off so that dragging the map isn't taken as going back.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { ZeltoRouteParams } from './routeParams';

/**
 * The key, the import path and the export name are separate in each entry and don't follow one
 * pattern. The two preparation screens and the onboarding export a name ending in `Screen`, while
 * the others export the name of the route; only the onboarding has `Screen` in its path too. When
 * an export is renamed in a screen module, its name here must change with it. Keep each import
 * path a literal, because the bundler finds the modules by reading that text.
 */
export const zeltoRoutes: RouteTable<ZeltoRouteParams> = {
  ZeltoTelematicsPreparationList: {
    screen: lazyScreen(
      () => import('./screens/ZeltoTelematicsPreparationList'),
      'ZeltoTelematicsPreparationListScreen',
    ),
  },
  ZeltoTelematicsPreparationConfig: {
    screen: lazyScreen(
      () => import('./screens/ZeltoTelematicsPreparationConfig'),
      'ZeltoTelematicsPreparationConfigScreen',
    ),
  },
  ZeltoTelematicsOnboarding: {
    screen: lazyScreen(
      () => import('./screens/ZeltoTelematicsOnboardingScreen'),
      'ZeltoTelematicsOnboardingScreen',
    ),
  },
  ZeltoTelematicsActivation: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsActivation'), 'ZeltoTelematicsActivation'),
    needsAccount: true,
  },
  ZeltoTelematicsCodeSetup: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsCodeSetup'), 'ZeltoTelematicsCodeSetup'),
    needsAccount: true,
  },
  ZeltoTelematicsRemoteControl: {
    screen: lazyScreen(
      () => import('./screens/ZeltoTelematicsRemoteControl'),
      'ZeltoTelematicsRemoteControl',
    ),
  },
  ZeltoTelematicsMainControl: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsMainControl'), 'ZeltoTelematicsMainControl'),
  },
  ZeltoTelematicsClimateControl: {
    screen: lazyScreen(
      () => import('./screens/ZeltoTelematicsClimateControl'),
      'ZeltoTelematicsClimateControl',
    ),
  },
  ZeltoTelematicsMap: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsMap'), 'ZeltoTelematicsMap'),
    options: { gestureEnabled: false },
  },
  ZeltoTelematicsZoneList: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsZoneList'), 'ZeltoTelematicsZoneList'),
  },
  ZeltoTelematicsZoneEdit: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsZoneEdit'), 'ZeltoTelematicsZoneEdit'),
  },
  ZeltoTelematicsZoneView: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsZoneView'), 'ZeltoTelematicsZoneView'),
  },
  ZeltoTelematicsDriveList: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsDriveList'), 'ZeltoTelematicsDriveList'),
  },
  ZeltoTelematicsDriveEdit: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsDriveEdit'), 'ZeltoTelematicsDriveEdit'),
  },
  ZeltoTelematicsChargeList: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsChargeList'), 'ZeltoTelematicsChargeList'),
  },
  ZeltoTelematicsChargeEdit: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsChargeEdit'), 'ZeltoTelematicsChargeEdit'),
  },
  ZeltoTelematicsShareList: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsShareList'), 'ZeltoTelematicsShareList'),
  },
  ZeltoTelematicsShareEdit: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsShareEdit'), 'ZeltoTelematicsShareEdit'),
  },
  ZeltoTelematicsSettings: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsSettings'), 'ZeltoTelematicsSettings'),
  },
  ZeltoTelematicsConfigEdit: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsConfigEdit'), 'ZeltoTelematicsConfigEdit'),
  },
  ZeltoTelematicsAutorunConfig: {
    screen: lazyScreen(
      () => import('./screens/ZeltoTelematicsAutorunConfig'),
      'ZeltoTelematicsAutorunConfig',
    ),
  },
  ZeltoTelematicsQrCode: {
    screen: lazyScreen(() => import('./screens/ZeltoTelematicsQrCode'), 'ZeltoTelematicsQrCode'),
  },
  ZeltoTelematicsReportProblem: {
    screen: lazyScreen(
      () => import('./screens/ZeltoTelematicsReportProblem'),
      'ZeltoTelematicsReportProblem',
    ),
    needsAccount: true,
  },
};
