import type { Page } from 'playwright-core';

import { whenFree } from './buttons';
import type { Texts } from './phone';
import { untilStill } from './untilStill';

export async function chooseOption(page: Page, label: string, option: string): Promise<void> {
  await page.getByRole('button', { name: label }).click();
  await page.getByRole('radio', { name: option }).click();
}

export function getCalculator(page: Page, { calculatorTO, common }: Texts) {
  const screen = page.getByTestId('CALCULATOR_TO_SCREEN');
  const next = whenFree(screen.getByRole('button', { name: common.continue }));
  const dealers = page.getByTestId('CALCULATOR_TO.DEALERS');
  const untilDealersRestAbove = async (line: number) => {
    const sheet = await dealers.elementHandle();
    await page.waitForFunction(([element, y]) => element!.getBoundingClientRect().top < y, [
      sheet,
      line,
    ] as const);
    await untilStill(dealers);
  };
  return {
    screen,
    next,
    dealers,
    /** A press on a handle or row that is still out of sight scrolls to it, which raises the sheet by itself. */
    raiseDealers: async () => {
      await untilDealersRestAbove(page.viewportSize()!.height - 40);
      await screen.getByRole('button', { name: common.expand }).click();
      await untilDealersRestAbove(200);
    },
    /** Counted from 1. */
    atStep: (step: number) => screen.getByText(calculatorTO.stepTitles[step - 1]!).waitFor(),
    confirmCost: async () => {
      await next.click();
      await page.getByRole('dialog').getByRole('button', { name: common.continue }).click();
    },
  };
}
