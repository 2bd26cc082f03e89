export const DEFAULT_SLIDE_DURATION = 7000;
/** After a pause, a slide is shown for at least this time. */
const MIN_REMAINING_MS = 100;
/** If more than this share of the slide is over, a tap on the left restarts it instead of going back. */
const RESTART_THRESHOLD = 0.2;

/** The current position in a story. All `durations` in this file are in milliseconds, one for each slide. */
export interface StoryPosition {
  index: number;
  /** Progress of the slide, from 0 to 1. */
  share: number;
  /** The bar is full, although the slide is not over. */
  isBarFull?: boolean;
}

/** The progress in slides: from k to k + 1 during slide k. */
export function getProgress({ index, share, isBarFull }: StoryPosition): number {
  'worklet';
  return index + (isBarFull ? 1 : share);
}

export function hasEnded({ share }: StoryPosition): boolean {
  'worklet';
  return share >= 1;
}

function getDuration(durations: number[], index: number): number {
  'worklet';
  return Math.max(durations[index] || DEFAULT_SLIDE_DURATION, MIN_REMAINING_MS);
}

/** Returns the position after `elapsed` milliseconds. Never skips a slide, even after a long time. */
export function advance(position: StoryPosition, elapsed: number, durations: number[]): StoryPosition {
  'worklet';
  const { index, isBarFull } = position;
  const share = position.share + elapsed / getDuration(durations, index);
  if (share < 1) return { index, share, isBarFull };
  return index + 1 < durations.length ? { index: index + 1, share: 0 } : { index, share: 1 };
}

/** Returns the position of a paused story. Leaves some time, so that the slide does not end right away. */
export function pause(position: StoryPosition, durations: number[]): StoryPosition {
  'worklet';
  const latest = 1 - MIN_REMAINING_MS / getDuration(durations, position.index);
  if (hasEnded(position) || position.share <= latest) return position;
  return { index: position.index, share: latest, isBarFull: position.isBarFull };
}

/** Returns the position after a tap. A tap forward on the last slide fills its bar and restarts its duration. */
export function getPositionAfterTap(
  position: StoryPosition,
  isForward: boolean,
  slideCount: number,
): StoryPosition {
  'worklet';
  const { index } = position;
  if (isForward)
    return index + 1 < slideCount ? { index: index + 1, share: 0 } : { index, share: 0, isBarFull: true };
  const isRestart = getProgress(position) - index > RESTART_THRESHOLD;
  return { index: isRestart ? index : Math.max(index - 1, 0), share: 0 };
}
