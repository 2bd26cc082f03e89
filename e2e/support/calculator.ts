import type { Page } from 'playwright-core';

import { whenFree } from './buttons';
import type { Texts } from './phone';

export async function chooseOption(page: Page, label: string, option: string): Promise<void> {
  await page.getByRole('button', { name: label }).click();
  await page.getByRole('radio', { name: option }).click();
}

export function getCalculator(page: Page, { calculatorTO, common }: Texts) {
  const screen = page.getByTestId('CALCULATOR_TO_SCREEN');
  const next = whenFree(screen.getByRole('button', { name: common.continue }));
  return {
    screen,
    next,
    /** Counted from 1. */
    atStep: (step: number) => screen.getByText(calculatorTO.stepTitles[step - 1]!).waitFor(),
    confirmCost: async () => {
      await next.click();
      await page.getByRole('dialog').getByRole('button', { name: common.continue }).click();
    },
  };
}
