import type { Locator } from 'playwright-core';

import { measureRuns, median, type SlowPhone } from './slowPhone';

/** Milliseconds. A screen that is drawn 60 times a second has missed a frame by then. */
const LONG_FRAME = 32;
const RUNS = 3;
/** Pixels per second: about ten cards pass in a second. */
const SPEED = 1500;

export interface Scrolling {
  /** Brings the list onto the screen; gives the element that scrolls. */
  openList: (phone: SlowPhone) => Promise<Locator>;
  /** Pixels. */
  distance: number;
  /** Of the list's cards, if these follow each other closely: the gaps are then counted, too. */
  cardTestId?: string;
}

type Looks = { all: number; empty: number };

/** Runs in the page: looks again and again whether a card stands at the lower edge of the list. */
function watchLowerEdge(list: Element, cardTestId: string): Looks {
  const { left, bottom } = list.getBoundingClientRect();
  const isCardAt = (y: number) =>
    !!document.elementFromPoint(left + 60, y)?.closest(`[data-testid="${cardTestId}"]`);
  const looks = { all: 0, empty: 0 };
  const look = () => {
    looks.all += 1;
    // Two points, as one may lie between two cards.
    if (!isCardAt(bottom - 4) && !isCardAt(bottom - 24)) looks.empty += 1;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  return looks;
}

async function scrollOnce(phone: SlowPhone, { openList, distance, cardTestId }: Scrolling) {
  const { page, session } = phone;
  const list = await openList(phone);
  // What the opening has set off is not to be measured.
  await page.waitForTimeout(1000);
  const watch = cardTestId ? await list.evaluateHandle(watchLowerEdge, cardTestId) : undefined;

  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline.frame'] });
  await session.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 422,
    yDistance: -distance,
    speed: SPEED,
    gestureSourceType: 'mouse',
  });
  const trace = JSON.parse((await browser.stopTracing()).toString()) as {
    traceEvents: { name: string; ts: number }[];
  };
  const scrolled = await list.evaluate((element) => element.scrollTop);
  if (scrolled < distance / 2) throw new Error(`The list came only ${Math.round(scrolled)} pixels far`);

  const times = trace.traceEvents
    .filter(({ name }) => name === 'DrawFrame')
    .map(({ ts }) => ts / 1000)
    .sort((a, b) => a - b);
  const durations = times.slice(1).map((time, index) => time - times[index]!);
  return {
    frames: durations.length,
    longShare: durations.filter((duration) => duration > LONG_FRAME).length / durations.length,
    longest: Math.round(Math.max(...durations)),
    looks: await watch?.jsonValue(),
  };
}

const perCent = (share: number) => `${(100 * share).toFixed(1)} %`;

/** Scrolls through a list and prints how evenly the screen was drawn. */
export async function measureScrolling(title: string, scrolling: Scrolling): Promise<void> {
  console.log(`Scrolling through ${title}; CPU slowed four times, median of three runs`);
  const runs = await measureRuns(RUNS, (phone) => scrollOnce(phone, scrolling));
  const { frames, longShare, longest, looks } = median(runs, (run) => run.longShare);
  console.log(`${perCent(longShare)} of ${frames} frames over ${LONG_FRAME} ms, the longest ${longest} ms`);
  if (looks) console.log(`${perCent(looks.empty / looks.all)} of the time a card was missing`);
}
