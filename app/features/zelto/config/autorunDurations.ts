const STEP = 5;
const DEFAULT_MAX_MINUTES = 40;

/** The selectable durations in minutes, up to the engine's limit. Contains at least one. */
export const getAutorunDurations = (maxMinutes?: number | null): number[] =>
  Array.from(
    { length: Math.max(Math.floor((maxMinutes ?? DEFAULT_MAX_MINUTES) / STEP), 1) },
    (_, index) => (index + 1) * STEP,
  );

/** Returns the selectable duration for a stored one. They may differ, as all cars of an account share the config. */
export const fitAutorunDuration = (minutes: number, durations: readonly number[]): number =>
  durations.findLast((duration) => duration <= minutes) ?? STEP;
