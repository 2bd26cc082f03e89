import { onlineManager, type QueryKey, useQueryClient } from '@tanstack/react-query';

import { navigateTo } from './navigationRef';
import type { RootRouteName, RootRouteParams } from './routeParams';

/** Runs the action; without a network the user is told so in its place, and led on once there is one. */
export function networkGuard<Arguments extends unknown[], Result>(
  action: (...args: Arguments) => Result,
  ...args: Arguments
): Result | undefined {
  if (onlineManager.isOnline()) return action(...args);
  navigateTo('NoInternet', { goOn: () => void action(...args) });
  return undefined;
}

interface GuardedPage<Name extends RootRouteName> {
  name: Name;
  /** Key of what the page shows. */
  queryKeys: QueryKey;
  pageOptions: RootRouteParams[Name];
}

/** Opens a page unless it would have nothing to show: without a network it needs its data in the cache. */
export function useNavigateWithNetworkGuard() {
  const client = useQueryClient();

  return <Name extends RootRouteName>({ name, queryKeys, pageOptions }: GuardedPage<Name>): void => {
    const open = () => (navigateTo as (name: Name, params: RootRouteParams[Name]) => void)(name, pageOptions);
    if (client.getQueryData(queryKeys) === undefined) networkGuard(open);
    else open();
  };
}
