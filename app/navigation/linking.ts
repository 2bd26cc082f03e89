import {
  findFocusedRoute,
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
} from '@react-navigation/native';

import { isBlocked } from '@/platform/uiBlockers';

import { APP_LINK_PREFIX, getLinkedRoute, linkingTable } from './linkingTable';
import { isOwnPage } from './ownPages';
import type { RootRouteParams } from './routeParams';

/** Parses a path. Of its query, only the parameters that `linkingTable` allows are kept. */
function readPath(address: string): ReturnType<typeof getStateFromPath> {
  const [, path = '', query] = address.match(/^([^?]*)\??(.*)$/s) ?? [];
  const state = getStateFromPath(path, linkingTable);
  const route = state && getLinkedRoute(findFocusedRoute(state)?.name);
  const given = new URLSearchParams(query);
  const kept = route?.query?.flatMap((name) => {
    const value = given.get(name);
    return value === null ? [] : `${name}=${encodeURIComponent(value)}`;
  });
  return kept?.length ? getStateFromPath(`${path}?${kept.join('&')}`, linkingTable) : state;
}

export interface LinkTarget {
  name: string;
  params?: object;
}

/** The route that a link of the app's scheme opens; undefined when `linkingTable` has none for it. */
export function getLinkTarget(url: string): LinkTarget | undefined {
  if (!url.startsWith(APP_LINK_PREFIX)) return undefined;
  const state = readPath(`/${url.slice(APP_LINK_PREFIX.length)}`);
  const action = state && getActionFromState(state, linkingTable);
  return action?.type === 'NAVIGATE' ? action.payload : undefined;
}

/** Returns the URL if the route would show a web page of another website than ours. */
export function getForeignPage({ name, params }: LinkTarget): string | undefined {
  const parameter = getLinkedRoute(name)?.page;
  const address = parameter && new Map<string, string>(Object.entries(params ?? {})).get(parameter);
  return address === undefined || isOwnPage(address) ? undefined : address;
}

/**
 * React Navigation must not open links by itself: a link that starts the app would become the initial state and skip
 * the start-up, and one that arrives while the app is locked would open above the lock. `useIncomingLinks` opens them
 * instead. The container only handles the browser's address bar.
 */
export const linking: LinkingOptions<RootRouteParams> = {
  prefixes: [APP_LINK_PREFIX],
  config: linkingTable,
  getInitialURL: () => null,
  subscribe: () => () => undefined,
  getStateFromPath: (path) => (isBlocked() ? undefined : readPath(path)),
  // Query parameters are removed: some are private, such as a phone number, and all would come back as strings.
  getPathFromState: (state, options) => getPathFromState(state, options).replace(/\?.*/s, ''),
};
