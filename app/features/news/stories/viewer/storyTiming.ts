export const DEFAULT_SLIDE_DURATION = 7000;
/** A slide that is let go runs at least so long. */
const SHORTEST_RUN = 100;
/** Once this share of a slide has run, a tap on the left starts it again. */
const RESTART_THRESHOLD = 0.2;

/** Where a story stands. `durations` are those of its slides, in milliseconds. */
export interface StoryPlace {
  index: number;
  /** How much of the slide has run, from 0 to 1. */
  share: number;
  /** The slide runs, although its bar is full. */
  isBarFull?: boolean;
}

/** The place counted in slides: slide k runs from k to k + 1. */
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
  return Math.max(durations[index] || DEFAULT_SLIDE_DURATION, SHORTEST_RUN);
}

/** The place `elapsed` milliseconds later. Every slide gets its whole time, so none is ever skipped. */
export function advance(place: StoryPlace, elapsed: number, durations: number[]): StoryPlace {
  'worklet';
  const { index, isBarFull } = place;
  const share = place.share + elapsed / getDuration(durations, index);
  if (share < 1) return { index, share, isBarFull };
  return index + 1 < durations.length ? { index: index + 1, share: 0 } : { index, share: 1 };
}

/** The place at which a paused story waits. */
export function freeze(place: StoryPlace, durations: number[]): StoryPlace {
  'worklet';
  const latest = 1 - SHORTEST_RUN / getDuration(durations, place.index);
  if (hasEnded(place) || place.share <= latest) return place;
  return { index: place.index, share: latest, isBarFull: place.isBarFull };
}

/** Where a tap leads. Past the last slide there is nothing: its bar fills, and it takes its whole time again. */
export function getTappedPlace(place: StoryPlace, isForward: boolean, slideCount: number): StoryPlace {
  'worklet';
  const { index } = place;
  if (isForward)
    return index + 1 < slideCount ? { index: index + 1, share: 0 } : { index, share: 0, isBarFull: true };
  const isRestart = getProgress(place) - index > RESTART_THRESHOLD;
  return { index: isRestart ? index : Math.max(index - 1, 0), share: 0 };
}
