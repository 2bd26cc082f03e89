/*
 * Merges the tour tables of all features into one flat list of named stops and narrows it by
 * feature and route. A name that matches nothing ends in an error instead of an empty list. The
 * types in between compare the keys of the tables with those of `AppRouteParams` at compile time.
 */
import type { AppRouteParams } from '@/navigation/routeParams';

import type { Stop } from './stop';
import { authTour } from './tables/auth';
import { communityTour } from './tables/community';
import { dealersTour } from './tables/dealers';
import { garageTour } from './tables/garage';
import { maintenanceTour } from './tables/maintenance';
import { newsTour } from './tables/news';
import { profileTour } from './tables/profile';
import { serviceTour } from './tables/service';
import { shellTour } from './tables/shell';
import { shopTour } from './tables/shop';
import { stockTour } from './tables/stock';
import { supportTour } from './tables/support';
import { uiTour } from './tables/ui';
import { zavozTour } from './tables/zavoz';
import { zeltoTour } from './tables/zelto';

const tables = {
  shell: shellTour,
  ui: uiTour,
  auth: authTour,
  garage: garageTour,
  dealers: dealersTour,
  zelto: zeltoTour,
  zavoz: zavozTour,
  maintenance: maintenanceTour,
  service: serviceTour,
  stock: stockTour,
  shop: shopTour,
  community: communityTour,
  news: newsTour,
  profile: profileTour,
  support: supportTour,
};

/**
 * Distributes over the union of tables. A plain `keyof` of the union would give only the keys that
 * its members share.
 */
type KeyOfAny<Union> = Union extends unknown ? keyof Union : never;
type MissingRoute = Exclude<keyof AppRouteParams, KeyOfAny<(typeof tables)[keyof typeof tables]>>;

/** A type error here names the routes of a feature whose table is missing above. */
const completeTables: Record<string, object> & Record<MissingRoute, never> = tables;

export type NamedStop = Stop & { route: string; title: string };

/** Returns the stops of all features, of one feature, or of some of its routes. */
export function listStops(feature?: string, routes: string[] = []): NamedStop[] {
  // An unknown feature gives `[undefined]`, which the check below rejects. Without a feature, the
  // order of `tables` decides the order of the stops.
  const chosen = feature ? [completeTables[feature]] : Object.values(completeTables);
  if (!chosen[0]) throw new Error(`The features are: ${Object.keys(tables).join(', ')}`);

  const rows = chosen.flatMap((table) => Object.entries(table ?? {})) as [string, Stop | Stop[]][];
  const unknown = routes.filter((route) => !rows.some(([name]) => name === route));
  if (unknown.length > 0) throw new Error(`"${feature}" has no route ${unknown.join(', ')}`);

  const wanted = rows.filter(([route]) => routes.length === 0 || routes.includes(route));
  // A row is one stop or an array of them, and wrapping plus `flat` handles both. The guest
  // variant of `News` gets the title `News (guest)`.
  return wanted.flatMap(([route, row]) =>
    [row]
      .flat()
      .map((stop) => ({ ...stop, route, title: stop.variant ? `${route} (${stop.variant})` : route })),
  );
}
