import type { Browser } from 'playwright-core';

import { measureRuns, openPage, type PageSetup } from './openPage';

/** Milliseconds. A screen that is drawn 60 times a second has missed a frame by then. */
const LONG_FRAME = 32;
const RUNS = 3;
/** Pixels, and pixels per second: about ten cards pass in a second. */
const DISTANCE = 9000;
const SPEED = 1500;

const GALLERY = `?link=${encodeURIComponent('arvel://developer/gallery')}`;

export interface ScrollingFigures {
  frames: number;
  /** Per cent of the frames. */
  longFrames: number;
  longest: number;
  /** Per cent of the moments at which a card was missing where the list had come to. */
  gaps: number;
}

/** For the page: looks again and again whether a card stands at the lower edge of the list. */
const watchLowerEdge = `{
  const { left, bottom } = document.querySelector('[data-testid="GALLERY.LONG_LIST"]').getBoundingClientRect();
  const isCardAt = (y) =>
    !!document.elementFromPoint(left + 60, y)?.closest('[data-testid="GALLERY.LONG_LIST_CARD"]');
  globalThis.looks = { all: 0, empty: 0 };
  const look = () => {
    looks.all += 1;
    // Two points, as one may lie between two cards.
    if (!isCardAt(bottom - 4) && !isCardAt(bottom - 24)) looks.empty += 1;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}`;

async function scrollOnce(browser: Browser, url: string, setup: PageSetup): Promise<ScrollingFigures> {
  const { context, page, session } = await openPage(browser, setup);
  await page.goto(`${url}/${GALLERY}`);
  await page.getByRole('button', { name: 'Long list', exact: true }).click();
  const list = page.getByTestId('GALLERY.LONG_LIST');
  await list.getByTestId('GALLERY.LONG_LIST_CARD').first().waitFor();
  await list.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await page.waitForTimeout(1000);
  await page.evaluate(watchLowerEdge);

  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline.frame'] });
  await session.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 422,
    yDistance: -DISTANCE,
    speed: SPEED,
    gestureSourceType: 'mouse',
  });
  const trace = JSON.parse((await browser.stopTracing()).toString()) as {
    traceEvents: { name: string; ts: number }[];
  };
  const scrolled = await list.evaluate((element) => element.scrollTop);
  if (scrolled < DISTANCE / 2) throw new Error(`The list came only ${Math.round(scrolled)} pixels far`);

  const looks = await page.evaluate<{ all: number; empty: number }>('looks');
  await context.close();

  const times = trace.traceEvents
    .filter(({ name }) => name === 'DrawFrame')
    .map(({ ts }) => ts / 1000)
    .sort((a, b) => a - b);
  const durations = times.slice(1).map((time, index) => time - times[index]!);
  return {
    frames: durations.length,
    longFrames: (100 * durations.filter((duration) => duration > LONG_FRAME).length) / durations.length,
    longest: Math.round(Math.max(...durations)),
    gaps: (100 * looks.empty) / looks.all,
  };
}

/** Scrolls through the gallery's thousand cards and tells how evenly the screen was drawn; the median run. */
export async function measureScrolling(folder: string, setup: PageSetup = {}): Promise<ScrollingFigures> {
  const runs = await measureRuns(folder, RUNS, (browser, url) => scrollOnce(browser, url, setup));
  return runs.sort((a, b) => a.longFrames - b.longFrames)[Math.floor(RUNS / 2)]!;
}
