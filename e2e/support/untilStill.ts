import type { Locator } from 'playwright-core';

const FRAMES = 10;

/** A sheet tells of its snap point while it is still settling there, and loses a drag or an order until then. */
export async function untilStill(moving: Locator): Promise<void> {
  await moving.evaluate(async (element, frames) => {
    let last = NaN;
    for (let still = 0; still < frames;) {
      await new Promise(requestAnimationFrame);
      const { top } = element.getBoundingClientRect();
      still = top === last ? still + 1 : 0;
      last = top;
    }
  }, FRAMES);
}
