import type { RestartApp } from './types';

export const restartApp: RestartApp = () => {
  // When a page is replaced, the browser reports it as hidden, as if the user had left the app. Ignore that:
  // it would extend the time without a PIN, maybe for a user who has just signed out.
  window.addEventListener('visibilitychange', (event) => event.stopImmediatePropagation(), true);
  // Opens the start page, because the current URL may lead to the screen that has crashed.
  window.location.replace('/');
};
