import { buildConfig } from '@/services/config/buildConfig';

import { isWebAddress } from './openLink';

function getOrigin(address: string): string | undefined {
  try {
    return isWebAddress(address) ? new URL(address).origin : undefined;
  } catch {
    return undefined;
  }
}

// Excluded, because the document viewer shows documents from any website.
const { REACT_DOCUMENT_VIEWER_URL: _, ...addresses } = buildConfig;
const ownOrigins = new Set(Object.values(addresses).map(getOrigin));

/** Whether the URL has the origin of one of the app's own pages, according to the build settings. */
export function isOwnPage(address: string): boolean {
  const origin = getOrigin(address);
  return origin !== undefined && ownOrigins.has(origin);
}
