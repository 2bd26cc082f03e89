import { getStateFromPath } from '@react-navigation/native';

import { APP_LINK_PREFIX, linkingTable } from '@/navigation/linkingTable';
import { cleanAddress } from '@/navigation/openLink';
import { SHARE_AF_INTERNAL_LINK, SHARE_LINK_TEMPLATE } from '@/navigation/shareLinks';

const SHARE_LINK_START = `${SHARE_LINK_TEMPLATE}/`;
const SLUG = /^\w+/;

/** Resolves the link with the router's own parser: a regular expression would miss spellings such as "//". */
function opensWebView(address: string): boolean {
  if (!address.toLowerCase().startsWith(APP_LINK_PREFIX)) return false;
  const state = getStateFromPath(`/${address.slice(APP_LINK_PREFIX.length)}`, linkingTable);
  return !!state?.routes.some(({ name }) => name.startsWith('WebView'));
}

/** `isExternal` is true if the link leads to a website, also inside the app's web view. */
export function checkLink(link: string): { address: string; isExternal: boolean } {
  const address = cleanAddress(link);
  const shared = address.startsWith(SHARE_LINK_START) ? address.slice(SHARE_LINK_START.length) : '';
  if (SLUG.test(shared)) return { address: shared.replace(SLUG, SHARE_AF_INTERNAL_LINK), isExternal: false };
  return { address, isExternal: /^http/i.test(address) || opensWebView(address) };
}
