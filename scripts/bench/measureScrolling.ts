import type { Locator } from 'playwright-core';

import { perCent, printFrames, traceFrames } from './frames';
import { measureRuns, median, type SlowPhone } from './slowPhone';

const RUNS = 3;
/** Pixels per second: about ten cards pass in a second. */
const SPEED = 1500;

export interface Scrolling {
  /** Brings the list onto the screen; gives the element that scrolls. */
  openList: (phone: SlowPhone) => Promise<Locator>;
  /** Pixels. */
  distance: number;
  /** How the test ids of the list's cards begin, if these follow each other closely: the gaps are then counted, too. */
  cardTestId?: string;
}

type Looks = { all: number; empty: number };

/** Runs in the page: looks again and again whether a card stands at the lower edge of the list. */
function watchLowerEdge(list: Element, cardTestId: string): Looks {
  const { left, bottom } = list.getBoundingClientRect();
  const isCardAt = (y: number) =>
    !!document.elementFromPoint(left + 60, y)?.closest(`[data-testid^="${cardTestId}"]`);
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

  const frames = await traceFrames(page, () =>
    session.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 422,
      yDistance: -distance,
      speed: SPEED,
      gestureSourceType: 'mouse',
    }),
  );
  const scrolled = await list.evaluate((element) => element.scrollTop);
  if (scrolled < distance / 2) throw new Error(`The list came only ${Math.round(scrolled)} pixels far`);

  return { ...frames, looks: await watch?.jsonValue() };
}

/** Scrolls through a list and prints how evenly the screen was drawn. */
export async function measureScrolling(title: string, scrolling: Scrolling): Promise<void> {
  console.log(`Scrolling through ${title}; CPU slowed four times, median of three runs`);
  const runs = await measureRuns(RUNS, (phone) => scrollOnce(phone, scrolling));
  const { looks, ...frames } = median(runs, (run) => run.longShare);
  printFrames(frames);
  if (looks) console.log(`${perCent(looks.empty / looks.all)} of the time a card was missing`);
}
