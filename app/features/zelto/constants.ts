/** The `code` of successful platform responses. Any other code, or none, is an error. */
export const SUCCEED_CODE = '000000';
/** SDK error: the access code must be entered again. */
export const INVALID_TASK_ID_CODE = 'A00089';
/** SDK error: the user token must be renewed. */
export const INVALID_TOKEN_CODE = 'A00000';
export const NOT_PERMITTED_CODE = 'A00084';

export const MAX_QUICK_ACTIONS = 5;
/** The maximum duration of a charging plan, in minutes. */
export const MAX_CHARGE_DURATION = 1380;
