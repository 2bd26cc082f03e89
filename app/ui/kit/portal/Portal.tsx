import { type PropsWithChildren, useContext, useEffect, useId, useLayoutEffect } from 'react';

import { ChangePortalContext, ROOT_PORTAL_HOST } from './portalContexts';

/**
 * Draws its children at a host, by default over the whole app. They see the contexts of the host, not those
 * of this place. Without a provider they stay here.
 */
export function Portal({ hostName = ROOT_PORTAL_HOST, children }: PropsWithChildren<{ hostName?: string }>) {
  const id = useId();
  const change = useContext(ChangePortalContext);

  useLayoutEffect(() => {
    change?.(id, { id, hostName, node: children });
  }, [change, children, hostName, id]);
  useEffect(() => () => change?.(id), [change, id]);

  return change ? null : children;
}
