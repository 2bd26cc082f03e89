import type { NavigatorScreenParams } from '@react-navigation/native';

import type { AuthRouteParams } from '@/features/auth/routeParams';
import type { CommunityRouteParams, CommunityTabParams } from '@/features/community/routeParams';
import type { DealersRouteParams } from '@/features/dealers/routeParams';
import type { GarageRouteParams } from '@/features/garage/routeParams';
import type { MaintenanceRouteParams } from '@/features/maintenance/routeParams';
import type { NewsRouteParams } from '@/features/news/routeParams';
import type { ProfileRouteParams } from '@/features/profile/routeParams';
import type { ServiceRouteParams } from '@/features/service/routeParams';
import type { ShopRouteParams } from '@/features/shop/routeParams';
import type { StockRouteParams } from '@/features/stock/routeParams';
import type { SupportRouteParams } from '@/features/support/routeParams';
import type { ZavozRouteParams } from '@/features/zavoz/routeParams';
import type { ZeltoRouteParams } from '@/features/zelto/routeParams';
import type { UiRouteParams } from '@/ui/webScreens/routeParams';

import type { RouteId } from './routeId';

export type TabRouteParams = {
  News: undefined;
  Community: CommunityTabParams;
  /** `dealerPointId` is the result of the dealer picker. */
  Garage: { dealerPointId?: RouteId } | undefined;
  Shop: undefined;
  Profile: undefined;
};

export type TabRouteName = keyof TabRouteParams;

/** The screens inside the route "Test". */
export type DeveloperRouteParams = {
  TestMenu: undefined;
  Gallery: undefined;
};

export type ShellRouteParams = {
  Bootstrap: undefined;
  Tabs: NavigatorScreenParams<TabRouteParams> | undefined;
  Test: NavigatorScreenParams<DeveloperRouteParams> | undefined;
};

/** Every screen of the app's single stack with its parameters. */
export type RootRouteParams = ShellRouteParams &
  UiRouteParams &
  AuthRouteParams &
  GarageRouteParams &
  DealersRouteParams &
  ZeltoRouteParams &
  ZavozRouteParams &
  MaintenanceRouteParams &
  ServiceRouteParams &
  StockRouteParams &
  ShopRouteParams &
  CommunityRouteParams &
  NewsRouteParams &
  ProfileRouteParams &
  SupportRouteParams;

export type RootRouteName = keyof RootRouteParams;

export type AppRouteParams = RootRouteParams & TabRouteParams;
export type AppRouteName = keyof AppRouteParams;

declare global {
  // React Navigation reads the types of the app's routes from this namespace.

  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RootRouteParams {}
  }
}
