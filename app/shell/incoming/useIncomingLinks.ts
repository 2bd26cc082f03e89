import { useEffect } from 'react';

import { getForeignPage, getLinkTarget } from '@/navigation/linking';
import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { takeContentLink, tryToOpenLink } from '@/navigation/openLink';
import { openTarget } from '@/navigation/openTarget';
import { getInitialLink, subscribeToLinks } from '@/platform/links';
import { aLogger } from '@/services/logger/aLogger';

// `linkingTable` guarantees that the parameters belong to the route.
const openRoute = openTarget as (name: string, params?: object) => void;

function openAppLink(url: string | null): void {
  const target = url && getLinkTarget(url);
  if (!target) return;
  const page = takeContentLink(url) ? undefined : getForeignPage(target);
  void navigateWhenUnblocked(() => {
    // Foreign pages open in the browser: inside the app, without a visible URL, they would look like ours.
    if (page === undefined) openRoute(target.name, target.params);
    else void tryToOpenLink(page);
  });
}

/** Opens the link that started the app and later ones, when nothing blocks the screens. */
export function useIncomingLinks(): void {
  useEffect(() => {
    getInitialLink().then(openAppLink, (failure) => aLogger.warn(failure));
    return subscribeToLinks(openAppLink);
  }, []);
}
