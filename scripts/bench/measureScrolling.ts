import type { Locator } from 'playwright-core';

import { move, type Movement, perCent, printFrames, traceFrames } from './frames';
import { measureRuns, median, type SlowPhone } from './slowPhone';

const RUNS = 3;
/** About ten cards pass in a second. */
const WHEEL = { by: 'wheel', speed: 1500 } as const;

export interface Scrolling extends Pick<Movement, 'strokes'> {
  /** Brings the list onto the screen; gives the element that scrolls. */
  openList: (phone: SlowPhone) => Promise<Locator>;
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

async function openAtRest(phone: SlowPhone, { openList }: Scrolling) {
  const list = await openList(phone);
  // What the opening has set off is not to be measured.
  await phone.page.waitForTimeout(1000);
  return list;
}

/** Runs in the page: how far down the list has been. */
function watchReach(list: Element) {
  const reach = { pixels: 0 };
  list.addEventListener('scrollend', () => (reach.pixels = Math.max(reach.pixels, list.scrollTop)));
  return reach;
}

async function traceScrolling(phone: SlowPhone, scrolling: Scrolling) {
  const { strokes } = scrolling;
  const list = await openAtRest(phone, scrolling);
  const reach = await list.evaluateHandle(watchReach);
  const frames = await traceFrames(phone, { ...WHEEL, strokes });

  const reached = await list.evaluate((element, { pixels }) => Math.max(pixels, element.scrollTop), reach);
  if (reached < strokes[0]! / 2) throw new Error(`The list came only ${Math.round(reached)} pixels far`);
  return frames;
}

async function countGaps(phone: SlowPhone, scrolling: Scrolling, cardTestId: string) {
  const list = await openAtRest(phone, scrolling);
  const looks = await list.evaluateHandle(watchLowerEdge, cardTestId);
  await move(phone, { ...WHEEL, strokes: scrolling.strokes });
  return looks.jsonValue();
}

/** Scrolls through a list and prints how evenly the screen was drawn. */
export async function measureScrolling(title: string, scrolling: Scrolling): Promise<void> {
  console.log(`Scrolling through ${title}; CPU slowed four times, median of three runs`);
  const runs = await measureRuns(RUNS, (phone) => traceScrolling(phone, scrolling));
  printFrames(median(runs, (run) => run.longShare));

  const { cardTestId } = scrolling;
  if (!cardTestId) return;
  // A run of its own, as looking costs the page more time than many a list does.
  const [looks] = await measureRuns(1, (phone) => countGaps(phone, scrolling, cardTestId));
  console.log(`${perCent(looks!.empty / looks!.all)} of the time a card was missing`);
}
