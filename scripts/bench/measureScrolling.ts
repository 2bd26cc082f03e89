import type { Locator } from 'playwright-core';

import { move, type Movement, perCent, printFrames, traceFrames } from './frames';
import { measureRuns, median, type SlowPhone } from './slowPhone';

const RUNS = 3;
/** About ten cards per second. */
const WHEEL = { by: 'wheel', speed: 1500 } as const;

export interface Scrolling extends Pick<Movement, 'strokes'> {
  /** Opens the list. Returns the element that scrolls. */
  openList: (phone: SlowPhone) => Promise<Locator>;
  /**
   * Prefix of the cards' test ids. Set it to count the moments in which cards are missing while scrolling. Only for
   * lists without gaps between cards, as a gap counts as a missing card.
   */
  cardTestId?: string;
}

type Checks = { all: number; empty: number };

/** Runs in the page: checks in every frame whether there is a card at the lower edge of the list. */
function watchLowerEdge(list: Element, cardTestId: string): Checks {
  const { left, bottom } = list.getBoundingClientRect();
  const isCardAt = (y: number) =>
    !!document.elementFromPoint(left + 60, y)?.closest(`[data-testid^="${cardTestId}"]`);
  const checks = { all: 0, empty: 0 };
  const check = () => {
    checks.all += 1;
    // Two points, because one can be between two cards.
    if (!isCardAt(bottom - 4) && !isCardAt(bottom - 24)) checks.empty += 1;
    requestAnimationFrame(check);
  };
  requestAnimationFrame(check);
  return checks;
}

async function openAtRest(phone: SlowPhone, { openList }: Scrolling) {
  const list = await openList(phone);
  // Wait for requests and animations that opening the list has started.
  await phone.page.waitForTimeout(1000);
  return list;
}

/** Runs in the page: records how far the list was scrolled. */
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
  if (reached < strokes[0]! / 2) throw new Error(`The list was scrolled only ${Math.round(reached)} pixels`);
  return frames;
}

async function countGaps(phone: SlowPhone, scrolling: Scrolling, cardTestId: string) {
  const list = await openAtRest(phone, scrolling);
  const checks = await list.evaluateHandle(watchLowerEdge, cardTestId);
  await move(phone, { ...WHEEL, strokes: scrolling.strokes });
  return checks.jsonValue();
}

/** Scrolls through a list and prints the frame times. */
export async function measureScrolling(title: string, scrolling: Scrolling): Promise<void> {
  console.log(`Scrolling through ${title}; CPU slowed four times, median of three runs`);
  const runs = await measureRuns(RUNS, (phone) => traceScrolling(phone, scrolling));
  printFrames(median(runs, (run) => run.longShare));

  const { cardTestId } = scrolling;
  if (!cardTestId) return;
  // A separate run, because this check takes more time per frame than many lists need.
  const [checks] = await measureRuns(1, (phone) => countGaps(phone, scrolling, cardTestId));
  console.log(`${perCent(checks!.empty / checks!.all)} of the time a card was missing`);
}
