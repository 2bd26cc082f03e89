import type { RouteTable } from '@/navigation/routeTable';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

import type { NewsRouteParams } from './routeParams';

export const newsRoutes: RouteTable<NewsRouteParams> = {
  Story: { screen: UnbuiltScreen },
  ContestDetail: { screen: UnbuiltScreen },
  ContestRegistration: { screen: UnbuiltScreen },
  ContestModal: { screen: UnbuiltScreen },
  BrandHistory: { screen: UnbuiltScreen, isModal: true },
  Offers: { screen: UnbuiltScreen },
  PublicationNews: { screen: UnbuiltScreen },
  CalendarOfEvents: { screen: UnbuiltScreen },
  PublicationDetails: { screen: UnbuiltScreen },
};
