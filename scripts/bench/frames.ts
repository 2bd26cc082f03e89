import type { Page } from 'playwright-core';

/** Milliseconds. A screen that is drawn 60 times a second has missed a frame by then. */
const LONG_FRAME = 32;

export const perCent = (share: number) => `${(100 * share).toFixed(1)} %`;

/** How evenly the screen is drawn while `move` runs. */
export async function traceFrames(page: Page, move: () => Promise<unknown>) {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline.frame'] });
  await move();
  const trace = JSON.parse((await browser.stopTracing()).toString()) as {
    traceEvents: { name: string; ts: number }[];
  };

  const times = trace.traceEvents
    .filter(({ name }) => name === 'DrawFrame')
    .map(({ ts }) => ts / 1000)
    .sort((a, b) => a - b);
  const durations = times.slice(1).map((time, index) => time - times[index]!);
  return {
    frames: durations.length,
    longShare: durations.filter((duration) => duration > LONG_FRAME).length / durations.length,
    longest: Math.round(Math.max(...durations)),
  };
}

export const printFrames = ({ frames, longShare, longest }: Awaited<ReturnType<typeof traceFrames>>) =>
  console.log(`${perCent(longShare)} of ${frames} frames over ${LONG_FRAME} ms, the longest ${longest} ms`);
