/*
 * Cuts the connection at a chosen moment and checks that an action is neither repeated nor
 * silently lost. `setOffline` takes the whole browser context off the network, whereas a fault set
 * through `control` hits one path. After the break, the journeys compare what the screen shows
 * with what the sandbox recorded.
 */
import assert from 'node:assert/strict';

import type { Payment } from '@sandbox/external/payments';

import { findButton, whenNotBusy } from '../../support/buttons';
import { enterAccessCode, hold, listCommands, steerCar } from '../../support/car';
import { journey } from '../../support/journey';
import { answerPayment, getProviderPage } from '../../support/payment';
import { pickDealer } from '../../support/pickDealer';
import { getRouteName, startAt, untilAt } from '../../support/startAt';
import { pressBack } from '../../support/transients';

journey('a car command without a response is sent once, and its result shows when online', async (app) => {
  const { page, texts } = app;
  const lock = page.getByTestId('ZELTO_LOCK_BUTTON');
  // The locator matches the lock button in the given state and only when it is not busy, so
  // waiting for it also waits for the command to finish.
  const findLockButton = (isOpen: boolean) =>
    whenNotBusy(lock.and(page.locator(`[aria-pressed="${isOpen}"]`)));
  app.expectConsoleErrors(/net::ERR_|socket\.io/i);
  // The pushes from the car do not arrive either.
  await page.routeWebSocket(/car-updates/, () => undefined);
  await page.route('**/sandbox/car/unlockDoors', async (route) => {
    // The order matters: the fetch delivers the command to the car, then the network goes down,
    // and the abort hides the answer from the page.
    await route.fetch();
    await page.context().setOffline(true);
    await route.abort();
  });
  await steerCar(app, { delayMs: 0 });
  await startAt(app, 'Garage');

  await hold(findLockButton(false));
  await Promise.all([page.getByText(texts.telematics.messageCodes.CV10).waitFor(), enterAccessCode(page)]);
  // While offline the button has to return to its old state, as the app cannot know that the doors
  // were unlocked.
  await findLockButton(false).waitFor();
  await page.context().setOffline(false);
  await findLockButton(true).waitFor();
  // The new state must come from a fresh read, since a repeated command would add a second entry
  // here.
  assert.deepEqual(await listCommands(app), ['unlockDoors() ok']);
});

journey('a visit is not booked at the old dealer when the request to change it fails', async (app) => {
  const { page, texts, control } = app;
  app.expectConsoleErrors(/net::ERR_.*ChangeDealer/);
  await startAt(app, 'ScheduleService', { carId: 70101, categoryId: 2 });
  await page.getByTestId('MILEAGE_INPUT').fill('28300');
  await page.getByRole('button', { name: `${texts.carService.dealer}, Арвел Центр Север` }).click();
  await pickDealer(app, 'Два Бренда Юг');

  await control('faults', { path: '/garage/v1/Dealer/ChangeDealer*', kind: 'drop' });
  await page.getByRole('button', { name: texts.about.send }).click();
  await page.getByRole('dialog').getByText(texts.connection.notConnection).waitFor();
  // Reads of service records are allowed, so the check looks for a POST. It runs after the
  // message, when the failed change has been handled.
  const sent = await control<{ method: string }[]>('requests?path=/garage/v1/ServiceRecord');
  assert.ok(sent.every(({ method }) => method !== 'POST'));
});

journey('a payment page that goes offline shows a message, and pays only after another tap', async (app) => {
  const { page, texts, control } = app;
  const { pay, paymentResult } = texts.shop.createOrder;
  const retry = findButton(page.getByTestId('PAYMENT_PAGE'), texts.common.tryAgain);
  app.expectConsoleErrors(/net::ERR_|socket\.io/i);
  await startAt(app, 'MyOrders');
  await findButton(page.getByTestId('ORDER_52012'), pay).click();
  await getProviderPage(page).getByText('Decline').waitFor();

  await page.context().setOffline(true);
  await answerPayment(page, 'Pay');
  await retry.waitFor();
  await page.context().setOffline(false);
  await retry.click();
  await getProviderPage(page).getByText('Decline').waitFor();
  // Loading the page again must not repeat the tap made offline, so the latest payment is still
  // open.
  assert.equal((await control<Payment[]>('payments')).at(-1)?.status, 'open');

  await answerPayment(page, 'Pay');
  await page.getByRole('dialog').getByText(paymentResult.success.title).waitFor();
});

journey('a screen that was opened offline loads when the network is back', async (app) => {
  const { page, texts } = app;
  app.expectConsoleErrors(/net::ERR_|socket\.io/i);
  await startAt(app, 'News');
  await page.context().setOffline(true);
  // The notice shows that the app has noticed the lost network before the publication is tapped.
  await page.getByText(texts.connection.slowConnection).waitFor();
  await page.getByTestId('NEWS_CAROUSEL.news-winter').click();
  const notice = page.getByTestId('NO_INTERNET');
  await notice.getByRole('button', { name: texts.common.tryAgain }).click();
  assert.equal(await getRouteName(page), 'NoInternet');

  // No tap follows: the return of the network alone must open the publication. Back then leads to
  // News, so the offline screen is not left in the history.
  await page.context().setOffline(false);
  await untilAt(page, 'PublicationDetails');
  await pressBack(page);
  await untilAt(page, 'News');
});
