import { useSyncExternalStore } from 'react';

import { navigationRef } from './navigationRef';
import { isTargetShown } from './openTarget';
import type { RootRouteName } from './routeParams';

const watchNavigation = (listener: () => void) => navigationRef.addListener('state', listener);

/** Whether the focused screen already shows what `openTarget` would open; re-renders when that changes. */
export const useIsTargetShown = (name: RootRouteName | undefined, params?: object): boolean =>
  useSyncExternalStore(watchNavigation, () => !!name && isTargetShown(name, params));
