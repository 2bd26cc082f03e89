import type { RestartApp } from './types';

// From the start page: the present address would lead back to a screen that may be what has failed.
export const restartApp: RestartApp = () => window.location.replace('/');
