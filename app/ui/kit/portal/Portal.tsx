import { type PropsWithChildren, useContext, useEffect, useId, useLayoutEffect } from 'react';

import { ChangePortalContext, ROOT_PORTAL_HOST } from './portalContexts';

/**
 * Renders its children at a `PortalHost`, by default above the whole app. They get the React contexts of the host,
 * not of this component. Without a `PortalProvider` they are rendered here.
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
