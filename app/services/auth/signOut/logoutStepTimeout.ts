/** Milliseconds that one network step of a sign-out may take. */
export const LOGOUT_STEP_TIMEOUT = 5000;
