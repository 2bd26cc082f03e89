import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { navigationRef } from '@/navigation/navigationRef';

export function areTabsFocused(): boolean {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return state?.routes[state.index]?.name === 'Tabs';
}

/** Runs the action when the tabs are the top screen. Returns a cancel function. */
export function whenTabsAreFocused(action: () => void): () => void {
  let isOver = false;
  const attempt = () =>
    void navigateWhenUnblocked(() => {
      if (isOver || !areTabsFocused()) return;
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
