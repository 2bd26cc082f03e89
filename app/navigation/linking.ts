import {
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
} from '@react-navigation/native';

import { isAutoNavigationAllowed } from './gates';
import { APP_LINK_PREFIX, linkingTable } from './linkingTable';
import type { RootRouteParams } from './routeParams';

/** The route that a link of the app's scheme opens; nothing for a link that the table lacks. */
export function getLinkTarget(url: string): { name: string; params?: object } | undefined {
  if (!url.startsWith(APP_LINK_PREFIX)) return undefined;
  const state = getStateFromPath(`/${url.slice(APP_LINK_PREFIX.length)}`, linkingTable);
  const action = state && getActionFromState(state, linkingTable);
  return action?.type === 'NAVIGATE' ? action.payload : undefined;
}

/**
 * The container resolves no links by itself: one that starts the app would become its first state
 * and skip the start-up, and one that comes while the app is locked would open above the lock.
 * `useIncomingLinks` does it. What is left to the container is the browser's address bar.
 */
export const linking: LinkingOptions<RootRouteParams> = {
  prefixes: [APP_LINK_PREFIX],
  config: linkingTable,
  getInitialURL: () => null,
  subscribe: () => () => undefined,
  getStateFromPath: (path, options) =>
    isAutoNavigationAllowed() ? getStateFromPath(path, options) : undefined,
  // Without the other parameters: some must not stand in an address, such as a phone number, and all
  // would come back as texts.
  getPathFromState: (state, options) => getPathFromState(state, options).replace(/\?.*/s, ''),
};
