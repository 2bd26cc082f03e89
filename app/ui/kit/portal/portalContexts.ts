import { createContext, type ReactNode } from 'react';

/** Over everything that stands inside the provider. */
export const ROOT_PORTAL_HOST = 'root';

export interface PortalContent {
  id: string;
  hostName: string;
  node: ReactNode;
}

/** Shows content at a host, or removes it when there is none any more. */
export type ChangePortal = (id: string, content?: PortalContent) => void;

// Two contexts: whoever sends content must not be drawn again each time content changes.
export const ChangePortalContext = createContext<ChangePortal | null>(null);
export const PortalContentsContext = createContext<readonly PortalContent[]>([]);
