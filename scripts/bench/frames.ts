import { setTimeout } from 'node:timers/promises';

import type { SlowPhone } from './slowPhone';

/** Milliseconds. A screen that is drawn 60 times a second has missed a frame by then. */
const LONG_FRAME = 32;
/** In a shorter movement two stray frames would decide the figure. */
const SHORTEST_SECONDS = 1.25;
/** Milliseconds, well below a frame. */
const DRAG_STEP = 8;
const MIDDLE = { x: 195, y: 422 };

export interface Movement {
  by: 'wheel' | 'drag';
  /** Pixels; a positive one goes down the page. None may run past the page's end, where nothing is drawn. */
  strokes: number[];
  /** Pixels per second. */
  speed: number;
}

type TraceEvent = { name: string; ph: string; ts: number };

export const perCent = (share: number) => `${(100 * share).toFixed(1)} %`;

export const toAndFro = (distance: number, rounds: number) =>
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
      await setTimeout(DRAG_STEP);
      share = Math.min(1, ((performance.now() - startedAt) * speed) / 1000 / Math.abs(stroke));
      const y = from - share * stroke;
      // A hand does not wait for the page. Steps that did would leave frames with nothing to draw.
      steps.push(session.send('Input.dispatchMouseEvent', { type: 'mouseMoved', button: 'left', x, y }));
    }
    from -= stroke;
  }
  await Promise.all(steps);
  await page.mouse.move(x, from);
  await page.mouse.up();
}

/** With the name and phase of the trace's events at which one begins and ends. */
const gestures = {
  wheel: {
    make: turnWheel,
    start: ['SyntheticGestureController::running', 'b'],
    end: ['SyntheticGestureController::running', 'e'],
  },
  drag: { make: drag, start: ['InputLatency::MouseDown', 'b'], end: ['InputLatency::MouseUp', 'b'] },
} as const;

export const move = (phone: SlowPhone, movement: Movement) => gestures[movement.by].make(phone, movement);

/** Milliseconds from frame to frame within each gesture. A screen at rest draws nothing, which is no long frame. */
function readDurations(events: TraceEvent[], { by }: Movement): number[] {
  const timesOf = ([name, phase]: readonly [string, string?]) =>
    events
      .filter((event) => event.name === name && (!phase || event.ph === phase))
      .map(({ ts }) => ts / 1000)
      .sort((a, b) => a - b);
  const frames = timesOf(['DrawFrame']);
  const starts = timesOf(gestures[by].start);
  const ends = timesOf(gestures[by].end);
  if (starts.length === 0) throw new Error('The trace tells of no gesture');

  return starts.flatMap((start, gesture) => {
    const times = frames.filter((time) => time >= start && time <= ends[gesture]!);
    if (times.length < 2) throw new Error('The screen stood still through a whole gesture');
    return times.slice(1).map((time, index) => time - times[index]!);
  });
}

/** How evenly the screen is drawn during a movement. */
export async function traceFrames(phone: SlowPhone, movement: Movement) {
  const way = movement.strokes.reduce((sum, stroke) => sum + Math.abs(stroke), 0);
  if (way / movement.speed < SHORTEST_SECONDS) throw new Error('The movement is too short to be measured');

  const browser = phone.page.context().browser()!;
  await browser.startTracing(phone.page, {
    categories: ['disabled-by-default-devtools.timeline.frame', 'benchmark'],
  });
  await move(phone, movement);
  const trace = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: TraceEvent[] };

  const durations = readDurations(trace.traceEvents, movement);
  return {
    frames: durations.length,
    longShare: durations.filter((duration) => duration > LONG_FRAME).length / durations.length,
    longest: Math.round(Math.max(...durations)),
  };
}

export const printFrames = ({ frames, longShare, longest }: Awaited<ReturnType<typeof traceFrames>>) =>
  console.log(`${perCent(longShare)} of ${frames} frames over ${LONG_FRAME} ms, the longest ${longest} ms`);
