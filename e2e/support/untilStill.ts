import type { Locator } from 'playwright-core';

const FRAMES = 10;

/** A sheet tells of its snap point while it is still settling there, and loses a drag or an order until then. */
export async function untilStill(moving: Locator, { isRisen = false } = {}): Promise<void> {
  await moving.evaluate(
    async (element, { frames, mustBeInSight }) => {
      let last = NaN;
      for (let still = 0; still < frames;) {
        await new Promise(requestAnimationFrame);
        const { top, bottom } = element.getBoundingClientRect();
        still = top === last && (bottom <= innerHeight || !mustBeInSight) ? still + 1 : 0;
        last = top;
      }
    },
    { frames: FRAMES, mustBeInSight: isRisen },
  );
}
