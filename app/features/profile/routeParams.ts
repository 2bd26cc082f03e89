import type { RouteId } from '@/navigation/routeId';

export type ProfileRouteParams = {
  ZezBenefit: undefined;
  UserReferral: { code: string };
  UserProfileEdit: { initialIndex?: number } | undefined;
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
  Privileges: { brand?: number } | undefined;
  PrivilegeCode: { privilegeInfo: object };
};
