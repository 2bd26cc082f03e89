import type { Locator } from 'playwright-core';

/** Moves a slider by the arrow keys, waiting for each step: the next one starts from what is drawn. */
export async function setGrade(slider: Locator, grade: number): Promise<void> {
  let step = Number(await slider.getAttribute('aria-valuenow'));
  while (step !== grade) {
    await slider.press(step < grade ? 'ArrowRight' : 'ArrowLeft');
    step += step < grade ? 1 : -1;
    await slider.and(slider.page().locator(`[aria-valuenow="${step}"]`)).waitFor();
  }
}
