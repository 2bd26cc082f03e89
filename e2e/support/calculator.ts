/*
 * Gives journeys locators and steps for the calculator screen. Locators are resolved anew at each
 * use, so one result of `getCalculator` stays usable while the screen changes.
 */
import type { Page } from 'playwright-core';

import { whenNotBusy } from './buttons';
import type { Texts } from './phone';
import { raiseSheet } from './sheets';

/**
 * Both names match as parts, so a button whose name holds more than the label is found too.
 */
export async function chooseOption(page: Page, label: string, option: string): Promise<void> {
  await page.getByRole('button', { name: label }).click();
  await page.getByRole('radio', { name: option }).click();
}

export function getCalculator(page: Page, texts: Texts) {
  const { calculatorTO, common } = texts;
  const screen = page.getByTestId('CALCULATOR_TO_SCREEN');
  const next = whenNotBusy(screen.getByRole('button', { name: common.continue }));
  return {
    screen,
    next,
    dealers: page.getByTestId('CALCULATOR_TO.DEALERS'),
    raiseDealers: () => raiseSheet(screen, texts),
    /** The first step is 1. */
    atStep: (step: number) => screen.getByText(calculatorTO.stepTitles[step - 1]!).waitFor(),
    // The dialog's button has the same name as `next`, so it is looked up within the dialog.
    confirmCost: async () => {
      await next.click();
      await page.getByRole('dialog').getByRole('button', { name: common.continue }).click();
    },
  };
}
