/*
 * Drives the maintenance screens through two journeys in a browser page. The first goes from a
 * car's details to the timeline, opens the details of single rows and ends at the warranty. The
 * second opens work orders from the service history, one that loads and one that fails. Both wait
 * until a sheet has left the page before the next step, because its locator matches by test id and
 * would otherwise still find the old sheet.
 */
import assert from 'node:assert/strict';

import { fleetOwner } from '@sandbox/data/users';

import { carWithoutUnit, journey } from '../../support/journey';
import { startAt } from '../../support/startAt';

journey(
  "an owner opens the maintenance timeline from a car's details, its visits and the warranty",
  async (app) => {
    const { page, texts, expectConsoleErrors } = app;
    const { guarantee, historyTO } = texts;
    expectConsoleErrors(carWithoutUnit);
    await startAt(app, 'CarDetails', { carId: 71013 }, { user: fleetOwner });
    await page.getByTestId('NEXT_MAINTENANCE').filter({ hasText: '№4' }).click();

    const details = page.getByTestId('MAINTENANCE_DETAILS');
    const checkDetails = async (number: number, text: string | RegExp) => {
      await page.getByTestId(`TIMELINE.ROW.${number}`).getByRole('button').click();
      await details.getByText(text).first().waitFor();
      await details.getByTestId('CLOSE_BUTTON').click();
      await details.waitFor({ state: 'detached' });
    };
    // The dots match one character each, so any kind of space between the digits is accepted.
    await checkDetails(3, /12.800.₽/);
    await checkDetails(4, 'Масло в коробке передач');
    await checkDetails(4, historyTO.forNextMaintenance);
    // Matches wording such as "done by May 3rd, 2027, or at" without fixing the date.
    await checkDetails(4, /done by \w+ \d+\w+, \d{4}, or at/);

    // The timeline moves, so that the marker of an old car is on the screen.
    await page.waitForFunction(() => {
      const { x, width } = document.querySelector('[data-testid="TIMELINE.MARKER"]')!.getBoundingClientRect();
      const fill = document
        .querySelector('[data-testid="TIMELINE.MARKER"]')!
        .parentElement!.getBoundingClientRect();
      // The centre of the marker must lie within 1 px of 62% of the window width. In a window of
      // 400 px that is between 247 and 249, and the parent must begin more than 10 px left of the
      // screen.
      return fill.x < -10 && Math.abs(x + width / 2 - 0.62 * innerWidth) < 1;
    });

    await page.getByRole('button', { name: guarantee.title }).click();
    const first = page.getByTestId(/^GUARANTEE\.\w+Guarantee$/).first();
    await first.getByText(guarantee.status.active, { exact: true }).waitFor();
    await first.getByText(guarantee.extendedGuarantee.name, { exact: true }).waitFor();
  },
);

journey('the service history opens work orders, and one that fails to load can be closed', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503/);
  await startAt(app, 'ServiceHistory', { carId: 70101 });
  const order = page.getByTestId('WORK_ORDER');
  await page.getByText('ЗН-880102').click();
  await order.getByText('Моторное масло, 5 л').waitFor();
  assert.ok(
    await order.getByRole('button', { name: texts.carService.satisfactionSurveyComplete }).isDisabled(),
  );
  await order.getByRole('button', { name: texts.common.back }).click();
  await order.waitFor({ state: 'detached' });

  // The fault starts only now, since the order opened above had to load normally.
  await control('faults', { path: '/garage/v1/WorkOrder*', status: 503 });
  await page.getByText('ЗН-880101').click();
  await order.getByTestId('LOAD_FAILURE').waitFor();
  await order.getByTestId('CLOSE_BUTTON').click();
  await order.waitFor({ state: 'detached' });
});
