/** `code` of a successful answer of the platform; any other, or none, is a refusal. */
export const SUCCEED_CODE = '000000';
/** The SDK wants a new entry of the access code. */
export const INVALID_TASK_ID_CODE = 'A00089';
/** The SDK wants a new user token. */
export const INVALID_TOKEN_CODE = 'A00000';
export const NOT_PERMITTED_CODE = 'A00084';

export const MAX_QUICK_ACTIONS = 5;
/** Of a charging plan, in minutes. */
export const MAX_CHARGE_DURATION = 1380;
