import { authRoutes } from '@/features/auth/routes';
import { communityRoutes } from '@/features/community/routes';
import { dealersRoutes } from '@/features/dealers/routes';
import { garageRoutes } from '@/features/garage/routes';
import { maintenanceRoutes } from '@/features/maintenance/routes';
import { newsRoutes } from '@/features/news/routes';
import { profileRoutes } from '@/features/profile/routes';
import { serviceRoutes } from '@/features/service/routes';
import { shopRoutes } from '@/features/shop/routes';
import { stockRoutes } from '@/features/stock/routes';
import { supportRoutes } from '@/features/support/routes';
import { zavozRoutes } from '@/features/zavoz/routes';
import { zeltoRoutes } from '@/features/zelto/routes';
import type { RootRouteName, RootRouteParams } from '@/navigation/routeParams';
import type { RouteEntry, RouteTable } from '@/navigation/routeTable';
import { uiRoutes } from '@/ui/webScreens/routes';

import { withSignIn } from './withSignIn';

type FeatureRoutes = RouteTable<Omit<RootRouteParams, 'Bootstrap' | 'Tabs' | 'Test'>>;

/** The routes of all features; the shell adds three of its own. */
const featureRoutes: FeatureRoutes = {
  ...uiRoutes,
  ...authRoutes,
  ...garageRoutes,
  ...dealersRoutes,
  ...zeltoRoutes,
  ...zavozRoutes,
  ...maintenanceRoutes,
  ...serviceRoutes,
  ...stockRoutes,
  ...shopRoutes,
  ...communityRoutes,
  ...newsRoutes,
  ...profileRoutes,
  ...supportRoutes,
};

export const featureRouteEntries = Object.entries<RouteEntry>(featureRoutes).map(([name, entry]) => [
  name,
  entry.needsAccount ? { ...entry, screen: withSignIn(entry.screen) } : entry,
]) as [RootRouteName, RouteEntry][];
