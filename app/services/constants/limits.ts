export const MAX_POST_LENGTH = 1300;

/** Page size when all of the user's cars are loaded. */
export const DEFAULT_CARS_TAKE = 100;
/** Page size for car pickers and the garage's small parts. */
export const DEFAULT_CARS_TAKE_MINOR = 5;

export const KILOBYTE = 1024;
export const MEGABYTE = 1024 * KILOBYTE;

/** Repeat count of an endless animation. */
export const INFINITE_ANIMATION_REPS = -1;

/** First and last item of the climate temperature picker of cars with a low and a high end step. */
export const LO = 'LO';
export const HI = 'HI';

/** Top grade of the grade slider. */
export const MAX_VALUE_SLIDER = 10;
/** Average grade from which the answers of a satisfaction survey count as positive. */
export const MIN_CSI_SSI_GRADE = 7;
