/*
 * Books and pays tariffs for a car, with failures placed between the booking, the payment page and
 * the notification of the app. A booking and its payment are separate requests, so the journeys
 * check that a retry continues with the existing booking instead of creating another. Faults are
 * set just before the press they are meant for, and the provider's page is operated through the
 * payment helpers. Prices on the screen show which period count and promo code were used.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { TARIFF_PROMO_CODE } from '@sandbox/data/telematics/tariffs';

import { findButton, whenNotBusy } from '../../support/buttons';
import { closeDialog } from '../../support/forms';
import { journey } from '../../support/journey';
import { answerPayment, getProviderPage } from '../../support/payment';
import { openRoute, startAt, untilAt } from '../../support/startAt';
import { unitCar as car } from '../../support/unit';

const press = (page: Page, name: string) => whenNotBusy(findButton(page, name)).click();
/**
 * The same tariff can appear on several screens, so the card is looked up inside the named one.
 */
const tariff = (page: Page, screen: string, code: string) =>
  page.getByTestId(screen).getByTestId(`TARIFF.${code}`);

journey(
  'a tariff is booked once despite a wrong promo code and a failed payment page, and paid after a decline',
  async (app) => {
    const { page, control, expectConsoleErrors } = app;
    expectConsoleErrors(
      /Error on book zavoz tariff/,
      /Error on get payment widget/,
      /status of 503.*payment-widget/,
    );
    await startAt(app, 'ZavozTelematicsRemoteControl', car);
    await press(page, 'Tariffs');
    await press(page, 'Choose a tariff');
    await tariff(page, 'ZAVOZ_TARIFFS_LIST', 'monitoring-month').click();

    const promoCode = page.getByRole('textbox', { name: 'Promocode' });
    await promoCode.fill('SUMMER');
    await page.getByRole('slider', { name: 'Period count' }).press('ArrowRight');
    // Two periods at 290 each give 580. The pattern accepts any whitespace before the currency
    // sign, including a non-breaking space, and its anchors exclude longer amounts.
    await page.getByText(/^580\s₽$/).waitFor();
    await press(page, 'Continue');
    await press(page, 'Pay the tariff');
    // The wrong code passes the form and is refused only when the booking is attempted, so no
    // booking exists yet.
    await page.getByText('Промокод не найден').waitFor();

    await press(page, 'Back');
    await promoCode.fill(TARIFF_PROMO_CODE);
    await press(page, 'Continue');
    await page.getByText('Total before the promo code').waitFor();
    // The booking succeeds and only the request for the payment page fails, once. The next press
    // therefore starts with a tariff that is booked but unpaid.
    await control('faults', {
      path: '*/payment-widget',
      status: 503,
      body: { message: 'Банк занят' },
      times: 1,
    });
    await press(page, 'Pay the tariff');
    await page.getByText('Банк занят').waitFor();
    // This must not book again: the service would refuse a second booking.
    await press(page, 'Pay the tariff');

    // The valid code takes 58 off the 580 for two periods, so the period count survived the way
    // back to the form.
    await getProviderPage(page).getByText('522 ₽').waitFor();
    await answerPayment(page, 'Decline');
    await getProviderPage(page).getByText('Try again').click();
    await answerPayment(page, 'Pay');
    await closeDialog(app, 'The payment was successful!', 'Back');
    await page.getByTestId('PAYMENT_PAGE').waitFor({ state: 'detached' });
    await untilAt(page, 'ZavozTelematicsRemoteControl');

    await press(page, 'Tariffs');
    await tariff(page, 'ZAVOZ_TARIFF', 'monitoring-month').getByText('Cancel tariff').waitFor();
  },
);

journey(
  'a tariff that was paid before the app was notified is not offered for payment again',
  async (app) => {
    const { page, control } = app;
    const callApi = await startAt(app, 'News');
    // Booking through the service directly lets the tariff screen open with a payment still due.
    await callApi('/telematics/v1/tariffs/book', { vin: car.vin, tariffCode: 'monitoring-year', count: 1 });
    // A fault can also replace a good answer: with status 200 the booking keeps being reported as
    // unpaid, even after the provider has taken the payment.
    await control('faults', { path: '*/active-bookings/*', status: 200, body: { isPaid: false } });
    await openRoute(page, 'ZavozTariff', car);

    await press(page, 'Pay the tariff');
    await answerPayment(page, 'Pay');
    await getProviderPage(page).getByText('Paid').waitFor();
    await press(page, 'Back');
    await page.getByRole('button', { name: 'Choose a tariff' }).waitFor();
  },
);

journey(
  'a tariff whose booking got no response is listed with the car, and can be paid there',
  async (app) => {
    const { page, texts, control } = app;
    app.expectConsoleErrors(/net::ERR_.*tariffs/);
    const callApi = await startAt(app, 'ZavozTelematicsRemoteControl', car);
    await openRoute(page, 'ZavozTariffsList', car);
    await tariff(page, 'ZAVOZ_TARIFFS_LIST', 'monitoring-month').click();
    await press(page, 'Continue');

    // The service handles the booking but its answer is lost, so the app cannot know whether the
    // tariff was booked.
    await control('faults', { path: '*/tariffs/book', kind: 'drop-response', times: 1 });
    await press(page, 'Pay the tariff');
    const dialog = page.getByRole('dialog').filter({ hasText: texts.connection.unconfirmed });
    await dialog.getByRole('link', { name: 'Tariffs' }).click();
    await untilAt(page, 'ZavozTariff');
    await press(page, 'Pay the tariff');
    await getProviderPage(page).getByText('290 ₽').waitFor();
    // Exactly one booking shows that the lost answer did not lead to a second one.
    assert.equal((await callApi<unknown[]>('/telematics/v1/tariffs/active-bookings')).length, 1);
  },
);
