import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { ProfileRouteParams } from './routeParams';

export const profileRoutes: RouteTable<ProfileRouteParams> = {
  ZezBenefit: { screen: UnbuiltScreen },
  UserReferral: { screen: UnbuiltScreen },
  UserProfileEdit: { screen: UnbuiltScreen },
  SetupAccount: { screen: UnbuiltScreen },
  Settings: { screen: UnbuiltScreen },
  ChangeLanguage: { screen: UnbuiltScreen },
  About: { screen: UnbuiltScreen },
  Documents: { screen: UnbuiltScreen },
  AddDocument: { screen: UnbuiltScreen },
  Bonuses: { screen: UnbuiltScreen },
  Certificates: { screen: UnbuiltScreen },
  CertificateActivation: { screen: UnbuiltScreen },
  QrCode: { screen: UnbuiltScreen },
  ThemeConfig: { screen: UnbuiltScreen },
  Privileges: { screen: UnbuiltScreen },
  PrivilegeCode: { screen: UnbuiltScreen },
};
