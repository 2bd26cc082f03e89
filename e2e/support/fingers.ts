/*
 * Simulates fingers through the DevTools protocol. `putDown` records where they start, and
 * `moveTo` slides them from there and records where they end, so moves can follow one another
 * until `lift`.
 */
import type { Locator, Page } from 'playwright-core';

export interface Spot {
  x: number;
  y: number;
}

const STEPS = 10;

export async function getMiddle(target: Locator): Promise<Spot> {
  // `boundingBox` gives null for an invisible element, and this line then throws.
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/** Real touch events: unlike `page.mouse`, they can scroll the page, as on a phone. */
export async function getTouchscreen(page: Page) {
  const session = await page.context().newCDPSession(page);
  let spots: Spot[] = [];
  // The index identifies a finger, so `moveTo` needs a goal for each spot, in the order of
  // `putDown`.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', at: Spot[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: at.map((spot, id) => ({ ...spot, id })) });

  const putDown = (...at: Spot[]) => touch('touchStart', (spots = at));
  const lift = () => touch('touchEnd', []);
  const moveTo = async (...goals: Spot[]) => {
    // Starts at 1 because the fingers are already at the start: from x 100 to 200 it sends 110,
    // 120 and so on up to 200.
    for (let step = 1; step <= STEPS; step++) {
      const between = (from: number, to: number) => from + ((to - from) * step) / STEPS;
      await touch(
        'touchMove',
        spots.map(({ x, y }, id) => ({ x: between(x, goals[id]!.x), y: between(y, goals[id]!.y) })),
      );
    }
    spots = goals;
  };

  const swipe = async (from: Spot, to: Spot) => {
    await putDown(from);
    await moveTo(to);
    await lift();
  };

  return { putDown, moveTo, lift, swipe };
}
