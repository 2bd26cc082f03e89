import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { NewsRouteParams } from './routeParams';

/** The first tab loads with the app: no second wait follows the cover. */
export { ArvelScreen } from './screens/ArvelScreen';

export const newsRoutes: RouteTable<NewsRouteParams> = {
  Story: { screen: lazyScreen(async () => (await import('./screens/Story')).Story) },
  ContestDetail: { screen: lazyScreen(async () => (await import('./screens/ContestDetail')).ConstestDetail) },
  ContestRegistration: {
    screen: lazyScreen(async () => (await import('./screens/ContestRegistration')).ContestRegistrationScreen),
  },
  ContestModal: {
    screen: lazyScreen(async () => (await import('./screens/ContestModal')).ContestModalScreen),
  },
  BrandHistory: {
    screen: lazyScreen(async () => (await import('./screens/BrandHistory')).BrandHistory),
    isModal: true,
  },
  Offers: { screen: lazyScreen(async () => (await import('./screens/Offers')).Offers) },
  PublicationNews: {
    screen: lazyScreen(async () => (await import('./screens/PublicationNews')).PublicationNewsScreen),
  },
  CalendarOfEvents: {
    screen: lazyScreen(async () => (await import('./screens/CalendarOfEvents')).CalendarOfEvents),
  },
  PublicationDetails: {
    screen: lazyScreen(async () => (await import('./screens/PublicationDetails')).PublicationDetails),
  },
};
