import { useContext } from 'react';

import { SectionErrorBoundary } from '@/ui/kit/boundaries/SectionErrorBoundary';

import { PortalContentsContext } from './portalContexts';

/** Renders the children of all portals with this host name. */
export function PortalHost({ name }: { name: string }) {
  const contents = useContext(PortalContentsContext);
  return contents
    .filter(({ hostName }) => hostName === name)
    .map(({ id, node }) => (
      <SectionErrorBoundary key={id} data={node}>
        {node}
      </SectionErrorBoundary>
    ));
}
