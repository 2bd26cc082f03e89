import { EventsApi } from './EventsApi';
import { HistoryApi } from './HistoryApi';
import { HistoryCommandsApi } from './HistoryCommandsApi';
import { ScoringApi } from './ScoringApi';
import { SecurityObjectsApi } from './SecurityObjectsApi';
import { SettingApi } from './SettingApi';
import { SupportTelematicsApi } from './SupportTelematicsApi';
import { TelematicsActivateSecurityObjectApi } from './TelematicsActivateSecurityObjectApi';
import { TelematicsCheckVinApi } from './TelematicsCheckVinApi';
import { TelematicsTariffConnectionApi } from './TelematicsTariffConnectionApi';
import { ZeltoTelematicsAccountApi } from './ZeltoTelematicsAccountApi';
import { ZeltoTelematicsElectronicFenceApi } from './ZeltoTelematicsElectronicFenceApi';
import { ZeltoTelematicsServerApi } from './ZeltoTelematicsServerApi';
import { ZeltoTelematicsVehicleApi } from './ZeltoTelematicsVehicleApi';

export const telematicsApis = [
  EventsApi,
  HistoryApi,
  HistoryCommandsApi,
  ScoringApi,
  SecurityObjectsApi,
  SettingApi,
  SupportTelematicsApi,
  TelematicsActivateSecurityObjectApi,
  TelematicsCheckVinApi,
  TelematicsTariffConnectionApi,
  ZeltoTelematicsAccountApi,
  ZeltoTelematicsElectronicFenceApi,
  ZeltoTelematicsServerApi,
  ZeltoTelematicsVehicleApi,
];
