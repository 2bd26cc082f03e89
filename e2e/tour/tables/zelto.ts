import type { ZeltoRouteParams } from '@/features/zelto/routeParams';

import type { TourTable } from '../stop';

export const zeltoTour: TourTable<ZeltoRouteParams> = {
  ZeltoTelematicsPreparationList: 'unbuilt',
  ZeltoTelematicsPreparationConfig: 'unbuilt',
  ZeltoTelematicsOnboarding: 'unbuilt',
  ZeltoTelematicsActivation: 'unbuilt',
  ZeltoTelematicsCodeSetup: 'unbuilt',
  ZeltoTelematicsRemoteControl: 'unbuilt',
  ZeltoTelematicsMainControl: 'unbuilt',
  ZeltoTelematicsClimateControl: 'unbuilt',
  ZeltoTelematicsMap: 'unbuilt',
  ZeltoTelematicsZoneList: 'unbuilt',
  ZeltoTelematicsZoneEdit: 'unbuilt',
  ZeltoTelematicsZoneView: 'unbuilt',
  ZeltoTelematicsDriveList: 'unbuilt',
  ZeltoTelematicsDriveEdit: 'unbuilt',
  ZeltoTelematicsChargeList: 'unbuilt',
  ZeltoTelematicsChargeEdit: 'unbuilt',
  ZeltoTelematicsShareList: 'unbuilt',
  ZeltoTelematicsShareEdit: 'unbuilt',
  ZeltoTelematicsSettings: 'unbuilt',
  ZeltoTelematicsConfigEdit: 'unbuilt',
  ZeltoTelematicsAutorunConfig: 'unbuilt',
  ZeltoTelematicsQrCode: 'unbuilt',
  ZeltoTelematicsReportProblem: 'unbuilt',
};
