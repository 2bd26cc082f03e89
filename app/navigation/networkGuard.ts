import { onlineManager, type QueryKey, useQueryClient } from '@tanstack/react-query';

import { navigateTo } from './navigationRef';
import type { RootRouteName, RootRouteParams } from './routeParams';

/** Runs the action. Offline, it opens "NoInternet" instead, which runs the action once the device is online. */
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
  /** The query whose data the page shows. */
  queryKeys: QueryKey;
  pageOptions: RootRouteParams[Name];
}

/** Opens a page, also offline when its data is cached. Otherwise it opens "NoInternet" first. */
export function useNavigateWithNetworkGuard() {
  const client = useQueryClient();

  return <Name extends RootRouteName>({ name, queryKeys, pageOptions }: GuardedPage<Name>): void => {
    const open = () => (navigateTo as (name: Name, params: RootRouteParams[Name]) => void)(name, pageOptions);
    if (client.getQueryData(queryKeys) === undefined) networkGuard(open);
    else open();
  };
}
