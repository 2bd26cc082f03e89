import { navigateFromOutside } from '@/navigation/navigateFromOutside';
import { navigationRef } from '@/navigation/navigationRef';

export function areTabsOnTop(): boolean {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return state?.routes[state.index]?.name === 'Tabs';
}

/** Runs the action when the tabs are the top screen. Returns a cancel function. */
export function whenTabsAreOnTop(action: () => void): () => void {
  let isOver = false;
  const attempt = () =>
    void navigateFromOutside(() => {
      if (isOver || !areTabsOnTop()) return;
      stop();
      action();
    });
  const removeListener = navigationRef.addListener('state', attempt);
  const stop = () => {
    isOver = true;
    removeListener();
  };
  attempt();
  return stop;
}
