import type { RestartApp } from './types';

export const restartApp: RestartApp = () => {
  // A page that makes room for another one says that it is hidden. Nobody has left the app, though, and whoever was
  // signed in may be so no more: no unlock may be prolonged for them.
  window.addEventListener('visibilitychange', (event) => event.stopImmediatePropagation(), true);
  // From the start page: the present address would lead back to a screen that may be what has failed.
  window.location.replace('/');
};
