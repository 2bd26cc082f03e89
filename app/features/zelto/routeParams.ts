/*
 * Describes the parameters that each screen of the feature takes, purely as types, so nothing of
 * it exists at run time. The map from screen name to parameters also types the route table, which
 * has the same keys. `undefined` marks a screen opened without parameters, and a union with
 * `undefined` one whose parameters may be left out. The code setup screen takes a union in which
 * `type` decides which other fields are present.
 */
import type { EFbodyList } from '@/api/telematics/zeltoGeofenceRecords';
import type { ZeltoSharedAccess } from '@/api/telematics/zeltoSharingRecords';
import type { TelematicsPayloadDtoLanguageEnum } from '@/api/users/enumerations';
import type { ZAVPreparationPlan, ZAVSchedulePlan } from '@/platform/telematicsSdk/types';
import type { IdentityUser } from '@/services/auth/identity/identityTypes';

import type { ShareAccessGrant } from './sharing/shareAccessForm';
import type { ZoneFormValues } from './zones/zoneForm';

/** The purpose for which the six-digit access code is entered. */
export type ZeltoTelematicsCodeSetupType =
  | { type: 'activation'; vin: string; phone: string; isMain: boolean }
  | {
      /**
       * Covers several cars, so it has a `vinList` where the other variants have a single `vin`.
       */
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
  ZeltoTelematicsPreparationConfig: { nextId: number; item?: ZAVPreparationPlan; index?: number };
  ZeltoTelematicsOnboarding: { screenAfterFinished?: string; paramsAfterFinished?: object } | undefined;
  /**
   * The two shapes have no `type` field, so they are told apart by whether `vin` is present.
   */
  ZeltoTelematicsActivation: { vin: string } | { isAll: boolean; vinList: string[] };
  ZeltoTelematicsCodeSetup: ZeltoTelematicsCodeSetupType;
  ZeltoTelematicsRemoteControl: undefined;
  ZeltoTelematicsMainControl: undefined;
  ZeltoTelematicsClimateControl: undefined;
  ZeltoTelematicsMap: { pointOn?: 'car' } | undefined;
  ZeltoTelematicsZoneList: undefined;
  ZeltoTelematicsZoneEdit: { step?: 'form' | 'map'; form?: ZoneFormValues; item?: EFbodyList } | undefined;
  ZeltoTelematicsZoneView: EFbodyList;
  ZeltoTelematicsDriveList: undefined;
  /**
   * `item` and `index` belong together: `ScheduleEditor` treats a plan as new unless both are
   * given.
   */
  ZeltoTelematicsDriveEdit: { drives: ZAVSchedulePlan[]; item?: ZAVSchedulePlan; index?: number };
  ZeltoTelematicsChargeList: undefined;
  ZeltoTelematicsChargeEdit: { charges: ZAVSchedulePlan[]; item?: ZAVSchedulePlan; index?: number };
  ZeltoTelematicsShareList: undefined;
  ZeltoTelematicsShareEdit: { item?: ZeltoSharedAccess; user?: IdentityUser } | undefined;
  ZeltoTelematicsSettings: undefined;
  ZeltoTelematicsConfigEdit: undefined;
  ZeltoTelematicsAutorunConfig: undefined;
  ZeltoTelematicsQrCode: undefined;
  ZeltoTelematicsReportProblem: undefined;
};
