import { useEffect } from 'react';

import { getInitialLink, subscribeToLinks } from '@/platform/links';
import { aLogger } from '@/services/logger/aLogger';

import { getLinkAction } from './linking';
import { navigateFromOutside } from './navigateFromOutside';
import { navigationRef } from './navigationRef';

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
