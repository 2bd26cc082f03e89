import type { Locator } from 'playwright-core';

const FRAMES = 10;

/** Waits for the end of an animation. A moving sheet ignores drags, although it already reports its new position. */
export async function untilStill(moving: Locator, { mustBeVisible = false } = {}): Promise<void> {
  await moving.evaluate(
    async (element, { frames, mustBeVisible }) => {
      let last = NaN;
      for (let still = 0; still < frames;) {
        await new Promise(requestAnimationFrame);
        const { top, bottom } = element.getBoundingClientRect();
        still = top === last && (bottom <= innerHeight || !mustBeVisible) ? still + 1 : 0;
        last = top;
      }
    },
    { frames: FRAMES, mustBeVisible },
  );
}
