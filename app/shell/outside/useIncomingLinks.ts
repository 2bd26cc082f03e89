import { useEffect } from 'react';

import { getLinkAction } from '@/navigation/linking';
import { navigateFromOutside } from '@/navigation/navigateFromOutside';
import { navigationRef } from '@/navigation/navigationRef';
import { getInitialLink, subscribeToLinks } from '@/platform/links';
import { aLogger } from '@/services/logger/aLogger';

function openAppLink(url: string | null): void {
  const action = url && getLinkAction(url);
  if (action) void navigateFromOutside(() => navigationRef.dispatch(action));
}

/** Opens the link that started the app and those that arrive while it runs, once the screens are free. */
export function useIncomingLinks(): void {
  useEffect(() => {
    getInitialLink().then(openAppLink, (failure) => aLogger.warn(failure));
    return subscribeToLinks(openAppLink);
  }, []);
}
