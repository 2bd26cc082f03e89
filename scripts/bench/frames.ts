import { setTimeout } from 'node:timers/promises';

import type { SlowPhone } from './slowPhone';

/** At 60 frames per second, a frame that takes longer means that at least one was skipped. */
const LONG_FRAME_MS = 32;
/** In a shorter movement two random long frames would change the result too much. */
const MIN_SECONDS = 1.25;
/** Must be well below the duration of a frame. */
const DRAG_STEP_MS = 8;
const MIDDLE = { x: 195, y: 422 };

export interface Movement {
  by: 'wheel' | 'drag';
  /** Pixels. Positive means down the page. Stay within the page: past its end no frames are rendered. */
  strokes: number[];
  /** Pixels per second. */
  speed: number;
}

type TraceEvent = { name: string; ph: string; ts: number };

export const perCent = (share: number) => `${(100 * share).toFixed(1)} %`;

export const backAndForth = (distance: number, rounds: number) =>
  Array.from({ length: rounds }, () => [distance, -distance]).flat();

async function turnWheel({ session }: SlowPhone, { strokes, speed }: Movement) {
  for (const stroke of strokes) {
    await session.send('Input.synthesizeScrollGesture', {
      ...MIDDLE,
      yDistance: -stroke,
      speed,
      gestureSourceType: 'mouse',
    });
  }
}

async function drag({ page, session }: SlowPhone, { strokes, speed }: Movement) {
  const { x } = MIDDLE;
  let from = MIDDLE.y + strokes[0]! / 2;
  await page.mouse.move(x, from);
  await page.mouse.down();
  const steps: Promise<unknown>[] = [];
  for (const stroke of strokes) {
    const startedAt = performance.now();
    for (let share = 0; share < 1;) {
      await setTimeout(DRAG_STEP_MS);
      share = Math.min(1, ((performance.now() - startedAt) * speed) / 1000 / Math.abs(stroke));
      const y = from - share * stroke;
      // Does not wait for the page, like a real finger. Waiting would create frames without changes.
      steps.push(session.send('Input.dispatchMouseEvent', { type: 'mouseMoved', button: 'left', x, y }));
    }
    from -= stroke;
  }
  await Promise.all(steps);
  await page.mouse.move(x, from);
  await page.mouse.up();
}

/** How to perform each gesture, and the trace events (name and phase) at its start and end. */
const gestures = {
  wheel: {
    make: turnWheel,
    start: ['SyntheticGestureController::running', 'b'],
    end: ['SyntheticGestureController::running', 'e'],
  },
  drag: { make: drag, start: ['InputLatency::MouseDown', 'b'], end: ['InputLatency::MouseUp', 'b'] },
} as const;

export const move = (phone: SlowPhone, movement: Movement) => gestures[movement.by].make(phone, movement);

/** Milliseconds between the frames of each gesture. Pauses between gestures do not count. */
function readDurations(events: TraceEvent[], { by }: Movement): number[] {
  const timesOf = ([name, phase]: readonly [string, string?]) =>
    events
      .filter((event) => event.name === name && (!phase || event.ph === phase))
      .map(({ ts }) => ts / 1000)
      .sort((a, b) => a - b);
  const frames = timesOf(['DrawFrame']);
  const starts = timesOf(gestures[by].start);
  const ends = timesOf(gestures[by].end);
  if (starts.length === 0) throw new Error('The trace contains no gesture');

  return starts.flatMap((start, gesture) => {
    const times = frames.filter((time) => time >= start && time <= ends[gesture]!);
    if (times.length < 2) throw new Error('No frame was rendered during a gesture');
    return times.slice(1).map((time, index) => time - times[index]!);
  });
}

/** Measures the frame times during a movement. */
export async function traceFrames(phone: SlowPhone, movement: Movement) {
  const distance = movement.strokes.reduce((sum, stroke) => sum + Math.abs(stroke), 0);
  if (distance / movement.speed < MIN_SECONDS) throw new Error('The movement is too short to be measured');

  const browser = phone.page.context().browser()!;
  await browser.startTracing(phone.page, {
    categories: ['disabled-by-default-devtools.timeline.frame', 'benchmark'],
  });
  await move(phone, movement);
  const trace = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: TraceEvent[] };

  const durations = readDurations(trace.traceEvents, movement);
  return {
    frames: durations.length,
    longShare: durations.filter((duration) => duration > LONG_FRAME_MS).length / durations.length,
    longest: Math.round(Math.max(...durations)),
  };
}

export const printFrames = ({ frames, longShare, longest }: Awaited<ReturnType<typeof traceFrames>>) =>
  console.log(
    `${perCent(longShare)} of ${frames} frames over ${LONG_FRAME_MS} ms, the longest ${longest} ms`,
  );
