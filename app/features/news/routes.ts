import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { NewsRouteParams } from './routeParams';
import { ArvelScreen } from './screens/ArvelScreen';

/** Loads with the app, as the first tab: no second wait follows the cover. */
export const NewsTab = ArvelScreen;

export const newsRoutes: RouteTable<NewsRouteParams> = {
  Story: { screen: lazyScreen(() => import('./screens/Story'), 'Story') },
  ContestDetail: { screen: lazyScreen(() => import('./screens/ContestDetail'), 'ConstestDetail') },
  ContestRegistration: {
    screen: lazyScreen(() => import('./screens/ContestRegistration'), 'ContestRegistrationScreen'),
    needsAccount: true,
  },
  ContestModal: {
    screen: lazyScreen(() => import('./screens/ContestModal'), 'ContestModalScreen'),
  },
  BrandHistory: {
    screen: lazyScreen(() => import('./screens/BrandHistory'), 'BrandHistory'),
    isModal: true,
  },
  Offers: { screen: lazyScreen(() => import('./screens/Offers'), 'Offers') },
  PublicationNews: {
    screen: lazyScreen(() => import('./screens/PublicationNews'), 'PublicationNewsScreen'),
  },
  CalendarOfEvents: {
    screen: lazyScreen(() => import('./screens/CalendarOfEvents'), 'CalendarOfEvents'),
  },
  PublicationDetails: {
    screen: lazyScreen(() => import('./screens/PublicationDetails'), 'PublicationDetails'),
  },
};
