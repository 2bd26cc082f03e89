/*
 * Connects the route names of the news feature with their screens and options. Apart from the
 * first tab, each screen is given to `lazyScreen` as an import function and an export name, so its
 * module is not loaded along with this table.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import type { NewsRouteParams } from './routeParams';
import { ArvelScreen } from './screens/ArvelScreen';

/** Not lazy, because it is the first tab: the user would see a second loading screen after the splash screen. */
export const NewsTab = ArvelScreen;

/**
 * The string is the name of an export and may differ from the route, as with `ContestRegistration`
 * and `ContestRegistrationScreen`. Only that route sets `needsAccount`, and only `BrandHistory`
 * sets `isModal`.
 */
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
