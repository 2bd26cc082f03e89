import type { TelematicsPayloadDtoLanguageEnum } from '@/api/users/enumerations';

import type { ShareAccessGrant } from './sharing/shareAccessForm';

/** What the six-digit access code is asked for. */
export type ZeltoTelematicsCodeSetupType =
  | { type: 'activation'; vin: string; phone: string; isMain: boolean }
  | {
      type: 'bulk-mode';
      isAll: boolean;
      vinList: string[];
      phone: string;
      language: TelematicsPayloadDtoLanguageEnum;
    }
  | { type: 'share-access'; vin: string; form: ShareAccessGrant }
  | { type: 'unbind'; vin: string }
  | { type: 'change-code'; vin: string }
  | { type: 'verify'; vin: string };

export type ZeltoRouteParams = {
  ZeltoTelematicsPreparationList: undefined;
  ZeltoTelematicsPreparationConfig: { nextId: number; item?: object; index?: number };
  ZeltoTelematicsOnboarding: { screenAfterFinished?: string; paramsAfterFinished?: object } | undefined;
  ZeltoTelematicsActivation: { vin: string } | { isAll: boolean; vinList: string[] };
  ZeltoTelematicsCodeSetup: ZeltoTelematicsCodeSetupType;
  ZeltoTelematicsRemoteControl: undefined;
  ZeltoTelematicsMainControl: undefined;
  ZeltoTelematicsClimateControl: undefined;
  ZeltoTelematicsMap: { pointOn?: 'car' } | undefined;
  ZeltoTelematicsZoneList: undefined;
  ZeltoTelematicsZoneEdit: { step?: string; form?: object; item?: object } | undefined;
  ZeltoTelematicsZoneView: {
    name: string;
    fenceType: string;
    leftLat?: number;
    leftLon?: number;
    rightLat?: number;
    rightLon?: number;
    radius?: number;
  };
  ZeltoTelematicsDriveList: undefined;
  ZeltoTelematicsDriveEdit: { drives: object[]; item?: object; index?: number };
  ZeltoTelematicsChargeList: undefined;
  ZeltoTelematicsChargeEdit: { charges: object[]; item?: object; index?: number };
  ZeltoTelematicsShareList: undefined;
  ZeltoTelematicsShareEdit: { item?: object; user?: object } | undefined;
  ZeltoTelematicsSettings: undefined;
  ZeltoTelematicsConfigEdit: undefined;
  ZeltoTelematicsAutorunConfig: undefined;
  ZeltoTelematicsQrCode: undefined;
  ZeltoTelematicsReportProblem: undefined;
};
