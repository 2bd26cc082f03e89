import type { UserPrivilegeCodesResponse } from '@/api/users/UserPrivilegesApi';
import type { RouteId } from '@/navigation/routeId';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import type { ProfileSettingsTabEnum } from './ProfileSettingsTabEnum';

export type ProfileRouteParams = {
  ZezBenefit: undefined;
  UserReferral: { code: string };
  UserProfileEdit: { initialIndex?: ProfileSettingsTabEnum } | undefined;
  SetupAccount: { step: number };
  Settings: undefined;
  ChangeLanguage: undefined;
  About: undefined;
  Documents: { carId?: RouteId } | undefined;
  AddDocument: { carId?: RouteId } | undefined;
  Bonuses: undefined;
  Certificates: undefined;
  CertificateActivation: { id: RouteId };
  QrCode: undefined;
  ThemeConfig: undefined;
  Privileges: { brand?: BrandConfigEnum | null } | undefined;
  PrivilegeCode: { privilegeInfo: UserPrivilegeCodesResponse };
};
