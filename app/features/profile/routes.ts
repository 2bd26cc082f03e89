import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { ProfileRouteParams } from './routeParams';

export { UserProfile } from './screens/UserProfile';

export const profileRoutes: RouteTable<ProfileRouteParams> = {
  ZezBenefit: { screen: lazyScreen(async () => (await import('./screens/ZezBenefit')).ZezBenefit) },
  UserReferral: { screen: lazyScreen(async () => (await import('./screens/UserReferral')).UserReferral) },
  UserProfileEdit: {
    screen: lazyScreen(async () => (await import('./screens/UserProfileEdit')).UserProfileEdit),
    needsAccount: true,
  },
  SetupAccount: { screen: lazyScreen(async () => (await import('./screens/SetupAccount')).SetupAccount) },
  Settings: { screen: lazyScreen(async () => (await import('./screens/Settings')).Settings) },
  ChangeLanguage: {
    screen: lazyScreen(async () => (await import('./screens/ChangeLanguage')).ChangeLanguage),
  },
  About: { screen: lazyScreen(async () => (await import('./screens/About')).About) },
  Documents: {
    screen: lazyScreen(async () => (await import('./screens/Documents')).Documents),
    needsAccount: true,
  },
  AddDocument: {
    screen: lazyScreen(async () => (await import('./screens/AddDocument')).AddDocument),
    needsAccount: true,
  },
  Bonuses: {
    screen: lazyScreen(async () => (await import('./screens/Bonuses')).Bonuses),
    needsAccount: true,
  },
  Certificates: {
    screen: lazyScreen(async () => (await import('./screens/Certificates')).Certificates),
    needsAccount: true,
  },
  CertificateActivation: {
    screen: lazyScreen(async () => (await import('./screens/CertificateActivation')).CertificateActivation),
  },
  QrCode: { screen: lazyScreen(async () => (await import('./screens/QrCode')).QrCode), needsAccount: true },
  ThemeConfig: { screen: lazyScreen(async () => (await import('./screens/ThemeConfig')).ThemeConfig) },
  Privileges: { screen: lazyScreen(async () => (await import('./screens/Privileges')).Privileges) },
  PrivilegeCode: { screen: lazyScreen(async () => (await import('./screens/PrivilegeCode')).PrivilegeCode) },
};
