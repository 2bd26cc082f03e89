import type { ProfileRouteParams } from '@/features/profile/routeParams';
import type { TabRouteParams } from '@/navigation/routeParams';

import type { TourTable } from '../stop';

export const profileTour: TourTable<ProfileRouteParams & Pick<TabRouteParams, 'Profile'>> = {
  Profile: 'unbuilt',
  ZezBenefit: 'unbuilt',
  UserReferral: 'unbuilt',
  UserProfileEdit: 'unbuilt',
  SetupAccount: 'unbuilt',
  Settings: 'unbuilt',
  ChangeLanguage: 'unbuilt',
  About: 'unbuilt',
  Documents: 'unbuilt',
  AddDocument: 'unbuilt',
  Bonuses: 'unbuilt',
  Certificates: 'unbuilt',
  CertificateActivation: 'unbuilt',
  QrCode: 'unbuilt',
  ThemeConfig: 'unbuilt',
  Privileges: 'unbuilt',
  PrivilegeCode: 'unbuilt',
};
