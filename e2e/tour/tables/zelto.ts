import type { ZeltoRouteParams } from '@/features/zelto/routeParams';

import type { TourTable } from '../stop';

export const zeltoTour: TourTable<ZeltoRouteParams> = {
  ZeltoTelematicsPreparationList: 'unbuilt',
  ZeltoTelematicsPreparationConfig: 'unbuilt',
  ZeltoTelematicsOnboarding: { shows: '1/13' },
  ZeltoTelematicsActivation: [
    { params: { vin: 'XAVX14A22K0000103' }, shows: ({ telematics }) => telematics.activation.setMain },
    {
      variant: 'without telematics',
      params: { vin: 'XLNY23C31P0000102' },
      shows: ({ telematics }) => telematics.activation.vinNotConnected,
    },
    { variant: 'bulk', params: { isAll: true, vinList: [] }, shows: ({ lang }) => lang.changeLanguage },
  ],
  ZeltoTelematicsCodeSetup: [
    {
      params: { type: 'change-code', vin: 'XAVX12E47N0000101' },
      shows: ({ telematics }) => telematics.codeSetup.hint,
    },
    {
      variant: 'wrong code',
      params: { type: 'unbind', vin: 'XAVX12E47N0000101' },
      act: (page) => page.getByTestId('CODE_INPUT').last().fill('111111'),
      shows: /Error on unbinding/,
    },
  ],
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
