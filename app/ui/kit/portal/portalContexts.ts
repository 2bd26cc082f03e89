import { createContext, type ReactNode } from 'react';

/** Above everything inside the provider. */
export const ROOT_PORTAL_HOST = 'root';

export interface PortalContent {
  id: string;
  hostName: string;
  node: ReactNode;
}

/** Sets the content of a portal, or removes it when `content` is undefined. */
export type ChangePortal = (id: string, content?: PortalContent) => void;

// Two contexts, so that portals do not re-render whenever the content changes.
export const ChangePortalContext = createContext<ChangePortal | null>(null);
export const PortalContentsContext = createContext<readonly PortalContent[]>([]);
