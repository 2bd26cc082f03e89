/** Loads the app anew, as if it had just been opened. Nothing after the call is sure to run. */
export type RestartApp = () => void;
