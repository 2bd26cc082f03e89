import { useEffect } from 'react';

import { getForeignPage, getLinkTarget } from '@/navigation/linking';
import { navigateFromOutside } from '@/navigation/navigateFromOutside';
import { takeContentLink, tryToOpenLink } from '@/navigation/openLink';
import { openTarget } from '@/navigation/openTarget';
import { getInitialLink, subscribeToLinks } from '@/platform/links';
import { aLogger } from '@/services/logger/aLogger';

// The table of links has paired the route with its parameters.
const openRoute = openTarget as (name: string, params?: object) => void;

function openAppLink(url: string | null): void {
  const target = url && getLinkTarget(url);
  if (!target) return;
  const page = takeContentLink(url) ? undefined : getForeignPage(target);
  void navigateFromOutside(() => {
    // Inside the app it would look like ours, without an address to tell.
    if (page === undefined) openRoute(target.name, target.params);
    else void tryToOpenLink(page);
  });
}

/** Opens the link that started the app and those that arrive while it runs, once the screens are free. */
export function useIncomingLinks(): void {
  useEffect(() => {
    getInitialLink().then(openAppLink, (failure) => aLogger.warn(failure));
    return subscribeToLinks(openAppLink);
  }, []);
}
