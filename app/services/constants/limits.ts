export const MAX_POST_LENGTH = 1300;

/** Page size for loading all cars of the user. */
export const DEFAULT_CARS_TAKE = 100;
/** Page size for car pickers and for sections of the garage. */
export const DEFAULT_CARS_TAKE_MINOR = 5;

export const KILOBYTE = 1024;
export const MEGABYTE = 1024 * KILOBYTE;

export const INFINITE_ANIMATION_REPS = -1;

/** Lowest and highest value of the temperature picker, for cars that support them. */
export const LO = 'LO';
export const HI = 'HI';

export const MAX_VALUE_SLIDER = 10;
/** A dealer survey counts as positive from this average rating. */
export const MIN_CSI_SSI_GRADE = 7;
