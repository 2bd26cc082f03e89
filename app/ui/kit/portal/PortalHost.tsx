import { useContext } from 'react';

import { DrawingBoundary } from '@/ui/kit/boundaries/DrawingBoundary';

import { PortalContentsContext } from './portalContexts';

/** Renders the children of all portals with this host name. */
export function PortalHost({ name }: { name: string }) {
  const contents = useContext(PortalContentsContext);
  return contents
    .filter(({ hostName }) => hostName === name)
    .map(({ id, node }) => (
      <DrawingBoundary key={id} data={node}>
        {node}
      </DrawingBoundary>
    ));
}
