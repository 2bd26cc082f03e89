import { EventsApi } from '@/api/telematics/EventsApi';
import { HistoryApi } from '@/api/telematics/HistoryApi';
import { HistoryCommandsApi } from '@/api/telematics/HistoryCommandsApi';
import { ScoringApi as ScoringApiClass } from '@/api/telematics/ScoringApi';
import { SecurityObjectsApi } from '@/api/telematics/SecurityObjectsApi';
import { SettingApi } from '@/api/telematics/SettingApi';
import { SupportTelematicsApi as SupportTelematicsApiClass } from '@/api/telematics/SupportTelematicsApi';
import { TelematicsActivateSecurityObjectApi } from '@/api/telematics/TelematicsActivateSecurityObjectApi';
import { TelematicsCheckVinApi as TelematicsCheckVinApiClass } from '@/api/telematics/TelematicsCheckVinApi';
import { TelematicsTariffConnectionApi as TelematicsTariffConnectionApiClass } from '@/api/telematics/TelematicsTariffConnectionApi';
import { ZeltoTelematicsAccountApi as ZeltoTelematicsAccountApiClass } from '@/api/telematics/ZeltoTelematicsAccountApi';
import { ZeltoTelematicsElectronicFenceApi as ZeltoTelematicsElectronicFenceApiClass } from '@/api/telematics/ZeltoTelematicsElectronicFenceApi';
import { ZeltoTelematicsVehicleApi as ZeltoTelematicsVehicleApiClass } from '@/api/telematics/ZeltoTelematicsVehicleApi';

import { createAuthorisedApi } from '../createApi';

export const TelematicsActivationApi = createAuthorisedApi(TelematicsActivateSecurityObjectApi);
export const TelematicsUnitsApi = createAuthorisedApi(SecurityObjectsApi);
export const TelematicsSettingsApi = createAuthorisedApi(SettingApi);
export const ZavozTelematicsHistoryApi = createAuthorisedApi(HistoryApi);
export const TelematicsCommandsHistoryApi = createAuthorisedApi(HistoryCommandsApi);
export const TelematicsEventApi = createAuthorisedApi(EventsApi);
export const TelematicsCheckVinApi = createAuthorisedApi(TelematicsCheckVinApiClass);
export const ZeltoTelematicsAccountApi = createAuthorisedApi(ZeltoTelematicsAccountApiClass);
export const ZeltoTelematicsVehicleApi = createAuthorisedApi(ZeltoTelematicsVehicleApiClass);
export const SupportTelematicsApi = createAuthorisedApi(SupportTelematicsApiClass);
export const ZeltoTelematicsElectronicFenceApi = createAuthorisedApi(ZeltoTelematicsElectronicFenceApiClass);
export const ScoringApi = createAuthorisedApi(ScoringApiClass);
export const TelematicsTariffConnectionApi = createAuthorisedApi(TelematicsTariffConnectionApiClass);
