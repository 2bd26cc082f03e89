import { useSyncExternalStore } from 'react';

import { navigationRef } from './navigationRef';
import { isTargetShown } from './openTarget';
import type { RootRouteName } from './routeParams';

const watchNavigation = (listener: () => void) => navigationRef.addListener('state', listener);

/** Follows whether `openTarget` would lead to the screen that is in front already. */
export const useIsTargetShown = (name: RootRouteName | undefined, params?: object): boolean =>
  useSyncExternalStore(watchNavigation, () => !!name && isTargetShown(name, params));
