const STEP = 5;
const DEFAULT_LONGEST = 40;

/** The minutes that can be chosen for a car whose engine may run so long; never none. */
export const getAutorunDurations = (longest?: number | null): number[] =>
  Array.from(
    { length: Math.max(Math.floor((longest ?? DEFAULT_LONGEST) / STEP), 1) },
    (_, index) => (index + 1) * STEP,
  );

/** The choice that stands for a stored time: the config is the account's, and may have been saved for another car. */
export const fitAutorunDuration = (minutes: number, durations: readonly number[]): number =>
  durations.findLast((duration) => duration <= minutes) ?? STEP;
