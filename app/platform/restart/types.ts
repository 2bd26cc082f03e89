/** Restarts the app. Code after this call may not run. */
export type RestartApp = () => void;
