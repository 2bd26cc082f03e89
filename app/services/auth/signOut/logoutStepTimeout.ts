/** In milliseconds. */
export const LOGOUT_STEP_TIMEOUT = 5000;
