export const DEFAULT_SLIDE_DURATION_MS = 7000;
/** After a pause, a slide is shown for at least this time. */
const MIN_REMAINING_MS = 100;
/** If more than this share of the slide is over, a tap on the left restarts it instead of going back. */
const RESTART_THRESHOLD = 0.2;

/**
 * The current position in a story. In this file, `durations` are the durations of all slides in milliseconds.
 */
export interface StoryPlace {
  index: number;
  /** Progress of the slide, from 0 to 1. */
  share: number;
  /** The bar is full, although the slide is not over. */
  isBarFull?: boolean;
}

/** The progress in slides: from k to k + 1 during slide k. */
export function getProgress({ index, share, isBarFull }: StoryPlace): number {
  'worklet';
  return index + (isBarFull ? 1 : share);
}

export function hasEnded({ share }: StoryPlace): boolean {
  'worklet';
  return share >= 1;
}

function getDuration(durations: number[], index: number): number {
  'worklet';
  return Math.max(durations[index] || DEFAULT_SLIDE_DURATION_MS, MIN_REMAINING_MS);
}

/** Returns the position after `elapsed` milliseconds. Never skips a slide, even after a long time. */
export function advance(place: StoryPlace, elapsed: number, durations: number[]): StoryPlace {
  'worklet';
  const { index, isBarFull } = place;
  const share = place.share + elapsed / getDuration(durations, index);
  if (share < 1) return { index, share, isBarFull };
  return index + 1 < durations.length ? { index: index + 1, share: 0 } : { index, share: 1 };
}

/**
 * Returns the position of a paused story. Leaves some time, so that the slide does not end right after the
 * pause.
 */
export function freeze(place: StoryPlace, durations: number[]): StoryPlace {
  'worklet';
  const latest = 1 - MIN_REMAINING_MS / getDuration(durations, place.index);
  if (hasEnded(place) || place.share <= latest) return place;
  return { index: place.index, share: latest, isBarFull: place.isBarFull };
}

/**
 * Returns the position after a tap. A tap forward on the last slide fills its bar and restarts its duration.
 */
export function getTappedPlace(place: StoryPlace, isForward: boolean, slideCount: number): StoryPlace {
  'worklet';
  const { index } = place;
  if (isForward)
    return index + 1 < slideCount ? { index: index + 1, share: 0 } : { index, share: 0, isBarFull: true };
  const isRestart = getProgress(place) - index > RESTART_THRESHOLD;
  return { index: isRestart ? index : Math.max(index - 1, 0), share: 0 };
}
