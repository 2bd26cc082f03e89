/*
 * Drives the calculator to chosen steps, so that the tour can show each of them. A stop with an
 * action replays the earlier steps from the start and then names what must be visible there. No
 * stop depends on another one having run before it.
 */
import type { Stop } from './stop';
import { getCalculator } from '../support/calculator';

/** Goes to a step of the calculator with the first owner's car. The first step is 1. */
const goToStep =
  (step: number): Stop['act'] =>
  async (page, texts) => {
    const { screen, next, raiseDealers, atStep, confirmCost } = getCalculator(page, texts);
    const moves = [
      async () => {
        await screen.getByRole('button', { name: 'X16' }).waitFor();
        await screen.getByRole('button', { name: 'Семейный X12' }).click();
      },
      () => next.click(),
      async () => {
        await raiseDealers();
        await screen.getByRole('button', { name: texts.arvel.choseDealer }).first().click();
      },
      confirmCost,
      async () => {
        await screen.getByRole('checkbox').click();
        await next.click();
      },
      async () => {
        await screen.getByRole('button', { name: texts.carService.visitTime }).click();
        await page.getByRole('radio', { name: '19:00' }).click();
        await next.click();
      },
    ];
    // The move at index 0 leads from step 1 to step 2, hence index + 2. Step 4 runs three moves
    // and checks for steps 2, 3 and 4, so a failure shows which move got stuck.
    for (const [index, move] of moves.slice(0, step - 1).entries()) {
      await move();
      await atStep(index + 2);
    }
  };

export const calculatorStops: Stop<undefined>[] = [
  { shows: 'X16' },
  { variant: 'type', act: goToStep(2), shows: /ТО-3/ },
  { variant: 'dealer', act: goToStep(3), shows: 'Арвел Центр Север', isOneScreen: true },
  { variant: 'cost', act: goToStep(4), shows: { testId: 'CALCULATOR_TO.TOTAL' } },
  { variant: 'confirmation', act: goToStep(7), shows: 'XAVX12E47N0000101' },
];
