/*
 * Drives the browser through a guest's search among cars in stock, and through a list of models
 * that recovers from a failed request. `control` talks to the sandbox behind the app: it reads
 * recorded requests, plants a fault and resets it. Most checks are `waitFor` calls, which fail the
 * journey when the expected state does not arrive in time.
 */
import assert from 'node:assert/strict';

import { type Journey, journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { startAt } from '../../support/startAt';

const found = ({ page, texts }: Journey, count: number) =>
  page.getByTestId('STOCK_CARS').getByText(texts.carStock.totalInCars.replace('{0}', `${count}`));

journey(
  'a guest finds a car by its model and filters, and data shared by several cars is requested once',
  async (app) => {
    const { page, texts, control } = app;
    await startAt(app, 'StockListModels', undefined, { user: 'guest' });
    // `hasText` matches substrings, so "X14" alone would also accept a card titled "X14 GT". The
    // click needs exactly one match, and the number of cars narrows it down.
    await page
      .getByTestId(/^CAR_MODEL_\d$/)
      .filter({ hasText: 'ARVEL X14' })
      .filter({ hasText: '7 cars' })
      .click();
    await found(app, 7).waitFor();
    await page.getByTestId('CAR_CARD_4').getByText('1.5 л').waitFor();
    assert.equal(
      (await control<unknown[]>('requests?path=/stock/v1/collections/vehicles_engines/engine-1401')).length,
      1,
    );

    const filters = page.getByTestId('STOCK_FILTERS');
    const colour = filters.getByRole('checkbox', { name: 'Синий лёд' });
    // Waits for the sheet to leave the page, so that the next tap on the filter icon cannot race
    // with its closing.
    const applyTo = async (count: number) => {
      await filters.getByRole('button', { name: texts.common.save }).click();
      await found(app, count).waitFor();
      await filters.waitFor({ state: 'detached' });
    };
    await page.getByTestId('FILTER_ICON').click();
    await colour.waitFor();
    assert.equal(await filters.getByText('Очистить').count(), 0);
    await colour.click();
    await applyTo(2);

    // The lower limit is exclusive: the cheaper blue car costs exactly this.
    await page.getByTestId('FILTER_ICON').click();
    // Reopening the sheet must show the saved choice: `and` requires the same checkbox to be both
    // the blue one and checked.
    await colour.and(page.getByRole('checkbox', { checked: true })).waitFor();
    await filters.getByTestId('PRICE.gt').fill('2290000');
    await applyTo(1);

    await page.getByTestId('MORE_DETAILS_BTN').click();
    const car = page.getByTestId('STOCK_CAR_DETAIL_SCREEN');
    // The dots match whichever character separates the thousands.
    await car.getByText(/от 2.265.000/).waitFor();
    await car.getByRole('button', { name: 'Размеры и объёмы' }).click();
    await car.getByText('4780').waitFor();

    await page.getByTestId('BACK_BUTTON').last().click();
    await car.waitFor({ state: 'detached' });
    await page.getByTestId('FILTER_ICON').click();
    await filters.getByText('Очистить').click();
    await found(app, 7).waitFor();
  },
);

journey(
  'the list of models shows a failed request, and loads more pages until the screen is full',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    expectConsoleErrors(/status of 503/);
    await control('faults', { path: '/stock/v1/collections/vehicles_marketing_info', status: 503 });
    await startAt(app, 'StockListModels');
    const retry = page.getByTestId('STOCK_MODELS').getByRole('button', { name: texts.common.tryAgain });
    await retry.waitFor();
    // The fault must be gone before the retry, or the second request would get 503 too.
    await control('reset', {});
    await retry.click();

    const cards = page.getByTestId(/^CAR_MODEL_\d$/);
    await cards.filter({ hasText: 'ARVEL X8' }).waitFor();
    await cards.filter({ hasText: 'X14 GT' }).waitFor({ state: 'detached' });
    // `allInnerTexts` reads the cards at one moment without waiting, so the comparison is repeated
    // while pages still arrive.
    await retryUntilPasses(async () => {
      const titles = (await cards.allInnerTexts()).map((text) => text.split('\n')[0]);
      assert.deepEqual(titles, [
        'ARVEL X12 NEW',
        'ARVEL X14',
        'LUNARO Y23',
        'LUNARO Y25',
        'ARVEL X12',
        'ARVEL X8',
      ]);
    });
  },
  { context: { viewport: { width: 390, height: 2400 } } },
);
