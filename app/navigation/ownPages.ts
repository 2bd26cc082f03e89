import { buildConfig } from '@/services/config/buildConfig';

import { isWebAddress } from './openLink';

function getOrigin(address: string): string | undefined {
  try {
    return isWebAddress(address) ? new URL(address).origin : undefined;
  } catch {
    return undefined;
  }
}

// The viewer shows anybody's documents.
const { REACT_DOCUMENT_VIEWER_URL: _, ...addresses } = buildConfig;
const ownOrigins = new Set(Object.values(addresses).map(getOrigin));

/** Whether a web page lies where the settings of this build place one of the app's own. */
export function isOwnPage(address: string): boolean {
  const origin = getOrigin(address);
  return origin !== undefined && ownOrigins.has(origin);
}
