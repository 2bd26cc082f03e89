import type { Locator } from 'playwright-core';

/** Moves a slider with the arrow keys. Waits for each step, because the next one starts from the rendered value. */
export async function setGrade(slider: Locator, grade: number): Promise<void> {
  let step = Number(await slider.getAttribute('aria-valuenow'));
  while (step !== grade) {
    await slider.press(step < grade ? 'ArrowRight' : 'ArrowLeft');
    step += step < grade ? 1 : -1;
    await slider.and(slider.page().locator(`[aria-valuenow="${step}"]`)).waitFor();
  }
}
