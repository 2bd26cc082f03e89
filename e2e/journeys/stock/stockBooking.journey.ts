/*
 * Covers booking a car from stock, paying for the booking, and sending offer, test drive and call
 * requests. Most journeys make one request fail in a chosen way and then check both the message on
 * screen and the number of records the sandbox holds. That count is what tells a lost response,
 * where the record exists, from a dropped request, where it does not. Several journeys open the
 * summary screen directly with a ready form instead of filling in the checkout.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import type { BookingRequestForm } from '@/api/payments/MobileApi';
import type { BookingCarResponse } from '@/api/shop/BookingCarApi';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { dealers } from '@sandbox/data/dealers';

import { findButton, untilDisabled, whenNotBusy } from '../../support/buttons';
import { delayRequests } from '../../support/delayRequests';
import { closeDialog } from '../../support/forms';
import { journey, type Journey } from '../../support/journey';
import { answerPayment } from '../../support/payment';
import { pickDealer } from '../../support/pickDealer';
import { getRouteName, openRoute, startAt, untilAt } from '../../support/startAt';
import { Visitor } from '../../tour/Visitor';

const vehicleId = 'vehicle-12-1';
const BOOKING_PATH = '/payments/pay-service/api/v1/mobile/forms/booking-request';

/**
 * The assertion hides a missing dealer from the compiler only. If the id left the sandbox data,
 * reading the name just below would throw while the module loads, and no journey here would be
 * registered.
 */
const dealer = dealers.find(({ pointId }) => pointId === 4201)!;
/**
 * Passed straight to the summary screen by journeys that skip the checkout form. The dealership
 * fields come from the dealer above, so the guest journey can expect that dealer's phone number.
 */
const bookingForm: BookingRequestForm = {
  first_name: 'Вера',
  last_name: 'Дорожная',
  patronymic: 'Павловна',
  region: 'Москва',
  dealership: dealer.name,
  dealership_id: dealer.pointId,
  dealership_address: 'улица Ясная 5',
  phone: '+79000000001',
  email: 'vera@example.com',
  promo: '',
  confirm_personal_data_processing_policy: true,
  vehicle_id: vehicleId,
};

/**
 * The position is counted from the top left corner of the element, so the click lands near its
 * left edge and not in the middle, where Playwright clicks by default.
 */
const consent = (form: Locator) => form.getByRole('checkbox').click({ position: { x: 12, y: 20 } });

/**
 * The list opens in a dialog outside the form, so it is looked up on the page. Waiting until it is
 * hidden keeps it from covering the next control. If several options match, the first is taken.
 */
async function choose(form: Locator, label: string, option: string | RegExp) {
  const list = form.page().getByRole('dialog');
  await form.getByRole('button', { name: label }).click();
  await list.getByText(option).first().click();
  await list.waitFor({ state: 'hidden' });
}

const listRequests = ({ control }: Journey) => control<Record<string, unknown>[]>('dealer-requests');

journey(
  'a buyer books a car after a wrong promo code and a refusal, and a double tap sends one request',
  async (app) => {
    const { page, texts, control } = app;
    const form = page.getByTestId('CHECKOUT');
    const summary = page.getByTestId('CHECKOUT_PREPAY');
    const code = form.getByTestId('PROMO_CODE_INPUT');
    const proceed = form.getByRole('button', { name: texts.checkout.confirmButton });
    app.expectConsoleErrors(/status of 409/);
    const callApi = await startAt(app, 'StockCarDetail', { vehicleId });
    await page.getByRole('button', { name: texts.carStock.book, exact: true }).click();
    await form.getByText('ARVEL X12', { exact: true }).waitFor();
    await form.getByRole('button', { name: texts.checkout.benefitLabel }).waitFor();
    await choose(form, texts.checkout.city, 'Москва');
    await consent(form);

    // Tap before the check of the code has started.
    await proceed.click({ trial: true });
    await code.fill('WRONG');
    // Clicks through the DOM, without Playwright's wait for an enabled button. A normal click
    // could wait until the code has been checked and so miss the moment this step is about. The
    // trial click above has already shown that the button can be used.
    await proceed.evaluate((button: HTMLElement) => button.click());
    await form.getByText(texts.shop.createOrder.promocode.invalid).waitFor();
    await untilDisabled(whenNotBusy(proceed));
    // The early tap must not be remembered and carried out later: the route is still the checkout
    // after the code is rejected.
    assert.equal(await getRouteName(page), 'Checkout');
    await code.fill('ZEZ2026');
    await form.getByText(texts.checkout.termsRules.familiar).waitFor();
    await proceed.click();

    const book = summary.getByRole('button', { name: texts.carStock.book, exact: true });
    await consent(summary);
    // Only the first booking request is refused. It still counts in the request log read further
    // down.
    await control('faults', {
      path: BOOKING_PATH,
      status: 409,
      body: { message: 'Попробуйте позже' },
      times: 1,
    });
    await book.click();
    await summary.getByText('Попробуйте позже').waitFor();

    await whenNotBusy(book).click({ trial: true });
    // The wait is registered before the clicks. Both clicks run inside one evaluate call, so no
    // round trip to the browser gives the app extra time to disable the button between them.
    const [request] = await Promise.all([
      page.waitForRequest((sent) => sent.method() === 'POST' && sent.url().endsWith(BOOKING_PATH)),
      book.evaluate((button: HTMLElement) => [button.click(), button.click()]),
    ]);
    await form.waitFor({ state: 'detached' });
    await untilAt(page, 'StockCarDetail');
    // The dealer is not chosen by this journey, so its fields are taken apart and checked only for
    // type or presence. Name and id are used again below to recognise the booking in the list.
    const {
      dealership,
      dealership_id: dealershipId,
      dealership_address: address,
      ...buyer
    } = request.postDataJSON() as BookingRequestForm;
    assert.deepEqual([typeof dealership, typeof dealershipId, !!address], ['string', 'number', true]);
    assert.deepEqual(
      [buyer.phone, buyer.region, buyer.promo, buyer.vehicle_id, 'benefit' in buyer],
      ['+79000000001', 'Москва', 'ZEZ2026', vehicleId, false],
    );
    const sent = await control<{ method: string }[]>(`requests?path=${BOOKING_PATH}`);
    // Two requests are the refused one and a single one from the double tap. A third would mean
    // that both clicks were sent.
    assert.equal(sent.filter(({ method }) => method === 'POST').length, 2);
    const { items } = await callApi<{ items: unknown[] }>(
      `/stock/v1/collections/vehicles_vehicles?id.eq=${vehicleId}`,
    );
    assert.deepEqual(items, []);

    await openRoute(page, 'BookingCarsList');
    const booked = page.getByTestId('BOOKED_CAR').first();
    await booked.getByText(/You booked \w+ X12/).waitFor();
    await booked.getByText(texts.shop.myOrders.bookingStatuses.not_paid).waitFor();
    // Opens the dealer by the name that was sent and expects contact details built from the id
    // that was sent, so the two must belong together.
    await booked.getByText(dealership).click();
    await page.getByTestId('SHOP_DEALER_INFO').getByText(`point${dealershipId}@example.com`).waitFor();
  },
);

journey('a booking without a response is found, and the car then links to it', async (app) => {
  const { page, texts, control } = app;
  const { book, myBooking, withoutVin } = texts.carStock;
  // 404: a booked car is removed from the public stock.
  app.expectConsoleErrors(/(net::ERR_|status of 409).*booking-request/, /status of 404.*vehicle-12-1/);
  // Starts with another car, one without a VIN, to check that its booking button is disabled. The
  // rest of the journey uses the shared car.
  const callApi = await startAt(app, 'StockCarDetail', { vehicleId: 'vehicle-12-5' });
  const countBookings = async () => (await callApi<{ data: unknown[] }>('/shop/v1/booking-car')).data.length;
  // The starting number is taken from the server, so the final check does not depend on how many
  // bookings the sandbox begins with.
  const seeded = await countBookings();
  await page.getByText(withoutVin).waitFor();
  assert.ok(await findButton(page, book).isDisabled());

  const summary = page.getByTestId('CHECKOUT_PREPAY');
  // The vehicle id goes to the checkout and the form data to the summary, so the two screens are
  // opened in this order. The helper runs twice and has to rebuild both.
  const bookFromSummary = async () => {
    await openRoute(page, 'Checkout', { vehicleId });
    await openRoute(page, 'CheckoutPrepay', { data: bookingForm });
    await consent(summary);
    await findButton(summary, book).click();
  };
  await openRoute(page, 'StockCarDetail', { vehicleId });
  await findButton(page, book).waitFor();
  // The server handles this booking and only its answer is lost. The car page must therefore end
  // up with a link to the booking instead of the booking button.
  await control('faults', { path: BOOKING_PATH, kind: 'drop-response', times: 1 });
  await bookFromSummary();
  await untilAt(page, 'StockCarDetail');
  await findButton(page, myBooking).click();
  await page.getByTestId('BOOKED_CAR').first().waitFor();

  // The server refuses a second booking of the same car, which then counts as booked.
  await bookFromSummary();
  await summary.waitFor({ state: 'detached' });
  // Two attempts add one booking: the first was saved without an answer, the second was refused.
  assert.equal(await countBookings(), seeded + 1);
});

journey('a car can be booked while the list of bookings fails to load', async (app) => {
  const { page, texts, control } = app;
  const summary = page.getByTestId('CHECKOUT_PREPAY');
  app.expectConsoleErrors(/status of 503.*booking-car/);
  // Has no limit on its uses, so the list fails for the whole journey. The GET filter leaves other
  // methods on the same path working.
  await control('faults', { path: '/shop/v1/booking-car', method: 'GET', status: 503 });
  await startAt(app, 'StockCarDetail', { vehicleId });
  await openRoute(page, 'Checkout', { vehicleId });
  await openRoute(page, 'CheckoutPrepay', { data: bookingForm });
  await consent(summary);
  await findButton(summary, texts.carStock.book).click();
  await page.getByText(texts.request.success.title).waitFor();
  await untilAt(page, 'StockCarDetail');
});

journey('no second booking for a car can be sent while the first one is running', async (app) => {
  const { page, texts } = app;
  const summary = page.getByTestId('CHECKOUT_PREPAY');
  const callApi = await startAt(app, 'Checkout', { vehicleId });
  const countBookings = async () => (await callApi<{ data: unknown[] }>('/shop/v1/booking-car')).data.length;
  const seeded = await countBookings();
  // Holds the booking request until the returned function is called. The leading asterisks let the
  // pattern match whatever host comes before the path.
  const letThrough = await delayRequests(page, `**${BOOKING_PATH}`);
  const bookFromSummary = async () => {
    await openRoute(page, 'CheckoutPrepay', { data: bookingForm });
    await consent(summary);
    await findButton(summary, texts.carStock.book).click();
  };
  await bookFromSummary();
  // Going back while the request is held removes the summary, so the second attempt starts from a
  // new screen. The block on a second booking therefore cannot live in that screen's own state
  // alone.
  await findButton(summary, texts.common.back).click();
  await summary.waitFor({ state: 'detached' });
  await bookFromSummary();
  await page.getByText(texts.alerts.serviceRequest.onTheWayText).waitFor();
  // Released only after the second attempt has been turned away. The success message then belongs
  // to the first request, and the count grows by one.
  letThrough();
  await page.getByText(texts.request.success.title).waitFor();
  assert.equal(await countBookings(), seeded + 1);
});

journey('a guest whose booking gets no response sees the phone number of the dealer', async (app) => {
  const { page, texts, control } = app;
  const summary = page.getByTestId('CHECKOUT_PREPAY');
  const notice = page.getByRole('dialog').filter({ hasText: texts.connection.unconfirmed });
  app.expectConsoleErrors(/net::ERR_.*booking-request/);
  const visitor = new Visitor(app);
  await startAt(app, 'Checkout', { vehicleId }, { user: 'guest' });
  await openRoute(page, 'CheckoutPrepay', { data: bookingForm });
  await summary.getByText('ARVEL X12').waitFor();
  // The phone numbers of the dealers load last.
  await visitor.waitForIdleNetwork();
  await consent(summary);
  await control('faults', { path: BOOKING_PATH, kind: 'drop-response', times: 1 });
  await findButton(summary, texts.carStock.book).click();
  // The link must carry the phone number of the dealer named in the form, which is why the numbers
  // have to be loaded before the booking is sent.
  await notice.getByRole('link', { name: dealer.phone }).waitFor();
});

journey('a booking paid after a decline is saved with the referrer, who is then cleared', async (app) => {
  const { page, texts, control } = app;
  // The same key puts the referrer into the store at the start and is read from localStorage at
  // the end, so both steps look at one entry.
  const referrerKey = `general:${GeneralStorageKeysEnum.CAR_REFERRER}`;
  const bookingData = { bookingRequestId: 'booking-request-2' };
  const { url } = await control<{ url: string }>('payments', {
    ...bookingData,
    markers: { success: 'success-booking', failure: 'fail-booking' },
  });
  const callApi = await startAt(
    app,
    'CheckoutPaymentView',
    { url, vehicleId, bookingData },
    { store: { [referrerKey]: 'friend' } },
  );

  await answerPayment(page, 'Decline');
  const dialog = page.getByRole('dialog');
  await dialog.getByText('Ошибка оплаты').waitFor();
  // Escape closes only the error dialog. The payment page stays open beneath it, and the payment
  // is started again from inside the bank's frame.
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'hidden' });
  await page.getByTestId('PAYMENT_PAGE').frameLocator('iframe').getByText('Try again').click();
  const [record] = await Promise.all([
    page.waitForRequest((sent) => sent.method() === 'POST' && sent.url().endsWith('/booking-car')),
    answerPayment(page, 'Pay'),
  ]);
  // The whole body is compared: the booking data given to the route plus the referrer from
  // storage, and nothing else.
  assert.deepEqual(record.postDataJSON(), { ...bookingData, userInvitingId: 'friend' });

  await dialog.getByText('Спасибо за бронирование!').waitFor();
  await dialog.getByRole('button', { name: texts.common.back }).click();
  await untilAt(page, 'StockListModels');
  // Polls inside the page, because the entry may be removed after the route has changed. getItem
  // gives null once the key is gone.
  await page.waitForFunction((key) => localStorage.getItem(key) === null, referrerKey);
  const { data } = await callApi<{ data: BookingCarResponse[] }>('/shop/v1/booking-car');
  assert.equal(
    data.find(({ bookingRequestId }) => bookingRequestId === bookingData.bookingRequestId)?.status,
    'paid',
  );
});

journey('a guest opens a car by a link and requests an offer after two failed attempts', async (app) => {
  const { page, texts, control } = app;
  const form = page.getByTestId('SPECIAL_OFFER');
  app.expectConsoleErrors(/ERR_INTERNET_DISCONNECTED/, /net::ERR_.*offer-forms/);
  await startAt(app, 'News', undefined, { user: 'guest' });
  await app.open(`arvel://shop/car-stock/car-detail/${vehicleId}`);
  await page.getByTestId('GET_OFFER_BTN').click();
  await form.getByTestId('PHONE_INPUT').fill('+7 (900) 123-45-67');
  await choose(form, texts.checkout.city, 'Москва');
  await consent(form);

  // Being offline is a certain failure, so the app reports no connection. The dropped request
  // below leaves the outcome open, so the app calls it unconfirmed and shows a phone number.
  await page.context().setOffline(true);
  await form.getByTestId('CALL_ME_BTN').click();
  await closeDialog(app, texts.connection.notConnection);
  await page.context().setOffline(false);
  await control('faults', { path: '/offer-forms/v1/form', kind: 'drop', times: 1 });
  await form.getByTestId('CALL_ME_BTN').click();
  await page.getByRole('link', { name: '+7 (800) 000-00-07' }).waitFor();
  await closeDialog(app, texts.connection.unconfirmed);
  // This tap brings the warning back instead of sending at once. The fault was used up by the
  // previous attempt, so the confirmed repeat gets through.
  await whenNotBusy(form.getByTestId('CALL_ME_BTN')).click();
  await closeDialog(app, texts.connection.unconfirmed, texts.connection.sendAgain);
  await closeDialog(app, texts.request.success.title);
  await form.waitFor({ state: 'detached' });
  const requests = await listRequests(app);
  // One record after three attempts: neither the offline one nor the dropped one was stored.
  assert.deepEqual(
    requests.map(({ kind, vehicle_model: model, city }) => [kind, model, city]),
    [['offer', 'X12', 'Москва']],
  );
});

journey(
  'a test drive and a call without a response are sent again only after a confirmation',
  async (app) => {
    const { page, texts, control } = app;
    const { sendAgain, unconfirmed } = texts.connection;
    const form = page.getByTestId('SCHEDULE_TESTDRIVE_SCREEN');
    const send = form.getByTestId('SCHEDULE_TESTDRIVE_BUTTON');
    // The joined ids equal '302' only for a dealer with that single brand, so the brand expected
    // in the records is certain. This constant hides the dealer of the same name at the top of the
    // module within this journey.
    const dealer = dealers.find(({ brandIds, latitude }) => brandIds.join() === '302' && latitude)!;
    app.expectConsoleErrors(/net::ERR_.*AddRequest/);
    await startAt(app, 'ScheduleTestdrive');
    // The models of the first brand must appear before the brand is switched. The change of the
    // first letter from X to Y then shows that the list was replaced.
    await form.getByText(/^X\d+/).waitFor();
    await form.getByRole('button', { name: 'LUNARO', exact: true }).click();
    await form.getByText(/^Y\d+/).waitFor();
    await form.getByRole('button', { name: texts.carService.dealer }).click();
    await pickDealer(app, dealer.name);
    await form.getByRole('button', { name: `${texts.carService.dealer}, ${dealer.name}` }).waitFor();
    await consent(form);

    // A response with status 200 that carries ErrorInfo has to be treated as a refusal.
    await control('faults', {
      path: '/sales/v1/AddRequest/Testdrive',
      status: 200,
      body: { ErrorInfo: 'Нет мест' },
      times: 1,
    });
    await send.click();
    await closeDialog(app, 'Ваша заявка не отправлена', texts.common.tryAgain);
    await control('faults', { path: '/sales/v1/AddRequest/Testdrive', kind: 'drop-response', times: 1 });
    await whenNotBusy(send).click();
    await page.getByRole('link', { name: /^\+7/ }).waitFor();
    await closeDialog(app, unconfirmed);
    // The previous request was stored although its answer was lost. Tapping again and closing the
    // warning must send nothing, so the number of records stays at 1.
    await whenNotBusy(send).click();
    await closeDialog(app, unconfirmed);
    assert.equal((await listRequests(app)).length, 1);
    await whenNotBusy(send).click();
    await closeDialog(app, unconfirmed, sendAgain);
    await closeDialog(app, 'Ваша заявка отправлена!');
    await form.waitFor({ state: 'detached' });

    const call = page.getByTestId('ORDER_CALL_SCREEN');
    await openRoute(page, 'OrderCall', { dealerPointId: dealer.pointId });
    await consent(call);
    const order = whenNotBusy(call.getByRole('button', { name: texts.arvel.sendRequest }));
    // Here the request itself is dropped, so the first attempt leaves no record, unlike the test
    // drive above, where only the response was lost.
    await control('faults', { path: '/sales/v1/AddRequest/Callback', kind: 'drop', times: 1 });
    await order.click();
    await closeDialog(app, unconfirmed);
    await order.click();
    await closeDialog(app, unconfirmed, sendAgain);
    await closeDialog(app, 'Ваша заявка отправлена!');
    await untilAt(page, 'News');
    // Two test drives are the one with the lost answer and its confirmed repeat; the refused
    // attempt is not recorded. The single call is the confirmed repeat of the dropped request.
    assert.deepEqual(
      (await listRequests(app)).map(({ kind, brandId, DealerPointId }) => [kind, brandId, DealerPointId]),
      [
        ['testDrive', 302, dealer.pointId],
        ['testDrive', 302, dealer.pointId],
        ['call', 302, dealer.pointId],
      ],
    );
  },
);
