import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { ProfileRouteParams } from './routeParams';
import { UserProfile } from './screens/UserProfile';

/** Not lazy: part of the main bundle. */
export const ProfileTab = UserProfile;

export const profileRoutes: RouteTable<ProfileRouteParams> = {
  ZezBenefit: { screen: lazyScreen(() => import('./screens/ZezBenefit'), 'ZezBenefit') },
  UserReferral: { screen: lazyScreen(() => import('./screens/UserReferral'), 'UserReferral') },
  UserProfileEdit: {
    screen: lazyScreen(() => import('./screens/UserProfileEdit'), 'UserProfileEdit'),
    needsAccount: true,
  },
  SetupAccount: { screen: lazyScreen(() => import('./screens/SetupAccount'), 'SetupAccount') },
  Settings: { screen: lazyScreen(() => import('./screens/Settings'), 'Settings') },
  ChangeLanguage: {
    screen: lazyScreen(() => import('./screens/ChangeLanguage'), 'ChangeLanguage'),
  },
  About: { screen: lazyScreen(() => import('./screens/About'), 'About') },
  Documents: {
    screen: lazyScreen(() => import('./screens/Documents'), 'Documents'),
    needsAccount: true,
  },
  AddDocument: {
    screen: lazyScreen(() => import('./screens/AddDocument'), 'AddDocument'),
    needsAccount: true,
  },
  Bonuses: {
    screen: lazyScreen(() => import('./screens/Bonuses'), 'Bonuses'),
    needsAccount: true,
  },
  Certificates: {
    screen: lazyScreen(() => import('./screens/Certificates'), 'Certificates'),
    needsAccount: true,
  },
  CertificateActivation: {
    screen: lazyScreen(() => import('./screens/CertificateActivation'), 'CertificateActivation'),
    needsAccount: true,
  },
  QrCode: { screen: lazyScreen(() => import('./screens/QrCode'), 'QrCode'), needsAccount: true },
  ThemeConfig: { screen: lazyScreen(() => import('./screens/ThemeConfig'), 'ThemeConfig') },
  Privileges: {
    screen: lazyScreen(() => import('./screens/Privileges'), 'Privileges'),
    needsAccount: true,
  },
  PrivilegeCode: {
    screen: lazyScreen(() => import('./screens/PrivilegeCode'), 'PrivilegeCode'),
    needsAccount: true,
  },
};
