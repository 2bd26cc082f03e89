/*
 * These journeys take carts through the checkout to the payment page, and check that a buyer gets
 * one order and one bill at the price shown. getCheckout gathers the locators and steps they
 * share; storedDraft lets most of them start with a checkout that is already filled in. Faults and
 * delays in the sandbox then lose requests or responses, or change prices at a chosen moment. The
 * order of steps matters: a fault or change must come after the app has loaded its data and before
 * the tap it should affect.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { deliveries } from '@sandbox/data/shop/deliveries';
import type { Payment } from '@sandbox/external/payments';

import { findButton, untilDisabled, whenNotBusy } from '../../support/buttons';
import { storedDraft, typeAddress } from '../../support/checkout';
import { delayRequests, delayResponses } from '../../support/delayRequests';
import { closeDialog } from '../../support/forms';
import { type Journey, journey } from '../../support/journey';
import { answerPayment, getProviderPage } from '../../support/payment';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt, untilAt } from '../../support/startAt';
import { findBanner } from '../../support/toasts';
import { Visitor } from '../../tour/Visitor';

/**
 * Serves as the path of a fault, as the ending of a request address and as part of a glob pattern.
 */
const ORDERS = '/shop/v1/orders';
/** The first number after the seeded orders. */
const NEXT_NUMBER = 52_013;

/**
 * Locators look for their element when they are used, so all of them can be made before the
 * checkout is open.
 */
function getCheckout(app: Journey) {
  const { page, texts, control, sandboxUrl } = app;
  const { createOrder } = texts.shop;
  const screen = page.getByTestId('CREATE_ORDER_SCREEN');
  const endFaults = () => fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  // In total, the digits of a sum may have a space between them, and two sums are separated by
  // anything but digits. For 4270 and 3520 the pattern is ^4\s?2\s?7\s?0\D+3\s?5\s?2\s?0\s₽$. It
  // is anchored at both ends, so a single sum does not match while an old total is still shown
  // before it.
  return {
    screen,
    delivery: page.getByTestId('ORDER_DELIVERY'),
    pay: screen.getByTestId('PAY_BUTTON'),
    /** Finds the total, with the struck-through old total before it if there is one. */
    total: (...sums: number[]) =>
      screen.getByTestId('ORDER_TOTAL').filter({
        hasText: new RegExp(`^${sums.map((sum) => [...String(sum)].join('\\s?')).join('\\D+')}\\s₽$`),
      }),
    // Clicks near the top left corner, because Playwright would otherwise aim at the centre of the
    // element.
    agree: () => screen.getByRole('checkbox').click({ position: { x: 12, y: 12 } }),
    // City and street can be fragments. The suggestion must be the full name of the button that
    // then appears.
    chooseAddress: async (city: string, street: string, house: string, suggestion: string) => {
      await screen.getByRole('button', { name: createOrder.recipientAddress }).click();
      await typeAddress(page, city, street, house);
      await page.getByRole('button', { name: suggestion }).click();
    },
    // Confirms the choice as it opens, without tapping a method, and waits until the checkout
    // names the method.
    choosePayment: async () => {
      await screen.getByRole('button', { name: createOrder.paymentMethod }).click();
      await page.getByTestId('ORDER_CHOICE').getByRole('button', { name: texts.common.select }).click();
      await screen.getByText(createOrder.paymentMethods[8]).waitFor();
    },
    endFaults,
    // Reduces the payments to pairs of amount and status. Comparing the whole list also reveals a
    // bill that should not exist.
    listBills: async () =>
      (await control<Payment[]>('payments')).map(({ amount, status }) => [amount, status]),
    closeDialog: (text: string, name?: string) => closeDialog(app, text, name),
  };
}

journey(
  'a double tap sends one order to a pickup point, and a declined payment is repeated from the list',
  async (app) => {
    const { page, texts, control } = app;
    const { createOrder, myOrders } = texts.shop;
    const checkout = getCheckout(app);
    const { screen, pay, total, listBills, closeDialog, delivery } = checkout;
    app.expectConsoleErrors(/status of 503.*calculation-delivery/, /status of 404.*check-promo/);
    // Two shirts at 1500 and one item at 990 make 3990. The total of 4270 below therefore includes
    // 280 for the delivery.
    await control('cart', { counts: { 1001: 2, 1002: 1 } });
    await startAt(app, 'ShopCreateOrder');
    await checkout.agree();
    await checkout.chooseAddress('моск', 'ольх', '7', 'г Москва, Ольховая улица, д 7');

    await screen.getByRole('button', { name: createOrder.delivery }).click();
    await delivery.getByText(createOrder.calculateCostSelectTarget).click();
    await delivery.getByRole('button', { name: createOrder.selectPickup, exact: true }).click();
    const point = { name: 'Яблоневый бульвар, 5', exact: true };
    const search = page.getByTestId('TARGET_SEARCH');
    const panel = page.getByTestId('TARGET_PANEL');
    // Wait until the map has moved to the city. Otherwise that would move it away from the chosen point.
    await page.locator('.map-cluster').nth(5).waitFor();
    await search.getByRole('button').click();
    await search.getByRole('textbox').fill('БУЛЬВАР, 5');
    await search.getByRole('button', point).click();
    await panel.getByText(point.name).click();
    // Closes the panel, so that the same point can be chosen again, this time by its marker on the
    // map.
    await page.keyboard.press('Escape');
    await panel.waitFor({ state: 'hidden' });
    // Both conditions must hold, because the search results can contain a button with the same
    // name.
    await page.locator('.map-marker').and(page.getByRole('button', point)).click();
    // Set just before the point is confirmed, so that the calculation of its delivery price fails.
    await control('faults', { path: '*/calculation-delivery', status: 503 });
    await panel.getByRole('button', { name: texts.common.select }).click();
    await delivery.waitFor({ state: 'detached' });
    await checkout.choosePayment();

    const retry = screen.getByRole('button', { name: texts.common.tryAgain });
    await retry.waitFor();
    // Without a delivery price the order cannot be paid, and the unknown price must not be shown
    // as free.
    await untilDisabled(pay);
    assert.equal(await screen.getByText(createOrder.free).count(), 0);
    await checkout.endFaults();
    await retry.click();
    await total(4270).waitFor();

    const code = screen.getByTestId('PROMO_CODE_INPUT');
    // Three outcomes of a code are tried: unknown, known but without a matching item in the cart,
    // and accepted. The last one is typed in lower case and takes 25% off the two shirts: 4270 -
    // 750 = 3520.
    await code.fill('NOTHING');
    await screen.getByText(createOrder.promocode.invalid).waitFor();
    await code.fill('ROOF15');
    await screen.getByText(createOrder.promocode.noApplicableItemsInCart).waitFor();
    await code.fill('shirt25');
    await total(4270, 3520).waitFor();

    await pay.click({ trial: true });
    // Both clicks happen within one call in the page, so no response can arrive between them. Two
    // clicks by Playwright would each wait for the button to be enabled.
    await pay.evaluate((button: HTMLElement) => [button, button].forEach((same) => same.click()));
    await answerPayment(page, 'Decline');
    await closeDialog(createOrder.paymentResult.error.title, texts.common.back);
    await page.getByTestId('PAYMENT_PAGE').waitFor({ state: 'detached' });
    assert.equal(await screen.count(), 0);
    // One entry shows that the double tap created one bill.
    assert.deepEqual(await listBills(), [[3520, 'declined']]);
    // After a declined payment no purchase may be reported, and the reports must not contain the
    // street of the buyer or of the pickup point.
    assert.doesNotMatch(JSON.stringify(await control('reports')), /"purchase"|Ольховая|Яблоневый/);

    const card = page.getByTestId(`ORDER_${NEXT_NUMBER}`).filter({ hasText: /3\s?520/ });
    const payAgain = card.getByRole('button', { name: createOrder.pay });
    await payAgain.click();
    await answerPayment(page, 'Pay');
    await closeDialog(createOrder.paymentResult.success.title, texts.common.back);
    await card.getByText(myOrders.states.P).waitFor();
    // A paid order must not offer payment again.
    assert.equal(await payAgain.count(), 0);
  },
);

journey(
  'a guest orders by free courier, must confirm a retry after a missing response, and pays after a decline',
  async (app) => {
    const { page, texts, control } = app;
    const { createOrder } = texts.shop;
    const checkout = getCheckout(app);
    const { screen, delivery } = checkout;
    const method = ({ id }: { id: number }) => delivery.getByTestId(`DELIVERY_METHOD_${id}`);
    app.expectConsoleErrors(
      /status of 503.*calculation-delivery/,
      /net::ERR_.*v1\/orders/,
      /Error on shop order creation/,
    );
    await startAt(app, 'ProductDetails', { productId: '1002' }, { user: 'guest' });
    await page.getByRole('button', { name: texts.shop.addToCart }).click();
    await page.getByTestId('CART_COUNT').waitFor();
    await openRoute(page, 'ShopCreateOrder');
    // The price of the product alone, as no delivery has been chosen yet.
    await checkout.total(990).waitFor();

    await screen.getByRole('button', { name: createOrder.recipientData }).click();
    const recipient = page.getByTestId('ORDER_RECIPIENT');
    const person = { lastName: 'Гостев', firstName: 'Иван', patronymic: 'Ильич' };
    // The keys of the object are the names of the form fields.
    for (const [name, text] of Object.entries(person))
      await recipient.getByTestId(`FIELD.${name}`).fill(text);
    await recipient.getByTestId('PHONE_INPUT').fill('79000000777');
    await recipient.getByRole('radio', { name: texts.profile.phone }).click();
    await recipient.getByRole('button', { name: texts.common.save }).click();
    await checkout.chooseAddress('Санкт', 'малин', '3', 'г Санкт-Петербург, Малиновая улица, д 3');

    // Set before the delivery screen opens, so both courier methods fail to get a price. Each must
    // offer a retry, and neither may be shown as free.
    await control('faults', { path: '*/calculation-delivery', status: 503 });
    await screen.getByRole('button', { name: createOrder.delivery }).click();
    const retry = { name: texts.common.tryAgain };
    await method(deliveries.courier).getByRole('button', retry).waitFor();
    await method(deliveries.freeCourier).getByRole('button', retry).waitFor();
    assert.equal(await delivery.getByText(createOrder.free).count(), 0);
    await checkout.endFaults();
    // Retries one method, whose price of 450 then appears.
    await method(deliveries.courier).getByRole('button', retry).click();
    await method(deliveries.courier)
      .getByText(/^450\s₽/)
      .waitFor();

    await method(deliveries.toPoint).click();
    await delivery.getByRole('button', { name: createOrder.selectPickup, exact: true }).click();
    // Finds the point through the list and opens its details. The other point must have left the
    // list before the tap, because the list still changes until the filter has been applied. The
    // phone link shows that the details are open.
    const openDetails = async () => {
      await page.getByRole('button', { name: createOrder.byList, exact: true }).click();
      await page.getByTestId('ORDER_TARGET').getByRole('textbox').fill('проезд, 7');
      await page.getByText('Ольховая улица, 1', { exact: true }).waitFor({ state: 'hidden' });
      await page.getByText('Прибрежный проезд, 7').click();
      await page.getByRole('link', { name: '+7 (900) 000-03-02' }).waitFor();
    };
    await openDetails();
    // Goes from the details to the map and back again, to check that the choice can still be
    // completed after the detour.
    await page.getByRole('button', { name: createOrder.onMap }).click();
    await page.getByTestId('TARGET_SEARCH').waitFor();
    await openDetails();
    await page.getByTestId('TARGET_DETAILS').getByRole('button', { name: texts.common.select }).click();
    await method(deliveries.toPoint)
      .getByText(/^240\s₽/)
      .waitFor();
    assert.equal(await page.getByTestId('ORDER_TARGET').count(), 0);

    // The paid methods were tried for their prices. The order is placed with this one, so the
    // total remains 990.
    await method(deliveries.freeCourier).getByText(createOrder.free).click();
    await delivery.getByRole('button', { name: createOrder.specifyAddress }).click();
    // The flat is added to the end of the address, as the request checked below shows.
    await delivery.getByTestId('FIELD.flat').fill('17');
    await delivery.getByRole('button', { name: texts.common.save }).click();
    await delivery.getByRole('button', { name: texts.common.back }).click();
    await checkout.choosePayment();
    await checkout.agree();

    const { paymentResult } = createOrder;
    // The first order request is lost. The dialog that follows offers a phone number, and closing
    // it sends nothing.
    await control('faults', { path: ORDERS, method: 'POST', kind: 'drop', times: 1 });
    await checkout.pay.click();
    await page.getByRole('dialog').getByRole('link', { name: '+7 (800) 000-00-08' }).waitFor();
    await checkout.closeDialog(texts.connection.unconfirmed);
    // Another tap raises the question again instead of sending the order. The wait for the request
    // is therefore set up just before the confirmation.
    await whenNotBusy(checkout.pay).click();
    const sent = page.waitForRequest(
      (request) => request.method() === 'POST' && request.url().endsWith(ORDERS),
    );
    await checkout.closeDialog(texts.connection.unconfirmed, texts.connection.sendAgain);
    assert.deepEqual((await sent).postDataJSON().deliveryPoint, {
      address: 'г Санкт-Петербург, Малиновая улица, д 3, flat 17',
    });

    await answerPayment(page, 'Decline');
    await checkout.closeDialog(paymentResult.error.title, texts.common.back);
    // Leaves the orders and returns to them through the shop, so the unpaid order must also be
    // found that way.
    await page.getByTestId('MY_ORDERS').getByRole('button', { name: texts.common.back }).click();
    await openRoute(page, 'Shop');
    await page.getByRole('button', { name: texts.shop.myOrders.title }).click();
    const card = page.getByTestId(`ORDER_${NEXT_NUMBER}`).filter({ hasText: /№52013.*990/ });
    await card.getByRole('button', { name: createOrder.pay }).click();
    await answerPayment(page, 'Pay');
    await checkout.closeDialog(paymentResult.success.title, texts.common.back);
    await card.getByText(texts.shop.myOrders.states.P).waitFor();
    // Still one entry: paying after the decline has not added a second bill.
    assert.deepEqual(await checkout.listBills(), [[990, 'paid']]);
  },
);

journey('a price that changes during the checkout is shown in the cart before payment', async (app) => {
  const { page, texts, control } = app;
  const { screen, pay, total, agree, listBills, closeDialog } = getCheckout(app);
  app.expectConsoleErrors(/net::ERR_.*v1\/cart/);
  await control('cart', { counts: { 1002: 1 } });
  // The stored draft supplies the checkout data, and the returned function lets the journey ask
  // the backend for the cart directly.
  const callApi = await startAt(app, 'ShopCart', undefined, { store: storedDraft() });
  const submit = page.getByTestId('SHOP_CART').getByRole('button', { name: texts.shop.submitOrder });
  await submit.click();
  // 990 for the product and 450 for the delivery. After the price change it is 1200 + 450 = 1650.
  await total(1440).waitFor();
  await agree();
  // Enabled when all has loaded: a request that still runs would show the new price before the tap.
  await pay.click({ trial: true });
  await control('products/1002', { price: 1200 });
  await pay.click();
  // The tap on the pay button leads back to the cart, where the new price is announced, and not to
  // a payment.
  await screen.waitFor({ state: 'detached' });
  await untilAt(page, 'ShopCart');
  await closeDialog(texts.shop.cart.priceChanged);
  await submit.click();
  await total(1650).waitFor();
  await agree();
  // The first request that empties the cart after the order is lost.
  await control('faults', { path: '/shop/v1/cart', method: 'DELETE', kind: 'drop', times: 1 });
  await pay.click();
  await answerPayment(page, 'Pay');
  await closeDialog(texts.shop.createOrder.paymentResult.success.title, texts.common.back);
  assert.deepEqual(await listBills(), [[1650, 'paid']]);
  // The first attempt to empty the cart was lost, so it becomes empty after a later one, at a time
  // the journey cannot know.
  await retryUntilPasses(async () =>
    assert.deepEqual((await callApi<{ products: unknown[] }>('/shop/v1/cart')).products, []),
  );
});

journey('certificates need no delivery, and an order without a response is found and paid', async (app) => {
  const { page, texts, control } = app;
  const { createOrder } = texts.shop;
  const checkout = getCheckout(app);
  const { screen, pay, total, agree, listBills } = checkout;
  app.expectConsoleErrors(/net::ERR_.*v1\/orders/, /Error on shop order creation/);
  // The draft brings no delivery cost into this cart: the total below is the 12 000 of the
  // certificate.
  await control('cart', { counts: { 1010: 1 } });
  // The list below shows cached data, so only the checkout can make it refetch.
  await startAt(app, 'MyOrders', undefined, { store: storedDraft() });
  await page.getByTestId(`ORDER_${NEXT_NUMBER - 1}`).waitFor();
  await openRoute(page, 'ShopCreateOrder');
  await screen.getByText(createOrder.recipientHint).click();

  const recipient = page.getByTestId('ORDER_RECIPIENT');
  const save = recipient.getByRole('button', { name: texts.common.save });
  // With email as the way of contact, an empty address must block saving. Choosing the phone
  // instead makes the form valid again.
  await recipient.getByTestId('FIELD.email').fill('');
  await recipient.getByRole('radio', { name: texts.profile.email }).click();
  await save.and(page.locator(':disabled')).waitFor();
  await recipient.getByRole('radio', { name: texts.profile.phone }).click();
  await recipient.getByTestId('FIELD.firstName').fill('Надежда');
  await save.click();
  await screen.getByText('Дорожная Надежда Павловна').waitFor();

  await total(12_000).waitFor();
  await agree();
  // The order reaches the shop, but its answer is lost. The list of orders still works, so the app
  // can find the order there and open its payment page without asking the buyer.
  await control('faults', { path: ORDERS, method: 'POST', kind: 'drop-response', times: 1 });
  await pay.click();
  await getProviderPage(page)
    .getByText(/12\s000/)
    .waitFor();
  // The bill is open and there is one of it, so the order was not sent twice.
  assert.deepEqual(await listBills(), [[12_000, 'open']]);
  await page.getByRole('button', { name: texts.common.close }).click();
  // The list was loaded before the order existed, so the new entry shows that it has been
  // refetched.
  await page.getByTestId(`ORDER_${NEXT_NUMBER}`).getByText(texts.shop.myOrders.states.N).waitFor();
  assert.equal(await page.getByTestId(`ORDER_${NEXT_NUMBER + 1}`).count(), 0);
});

journey('an unconfirmed order that was paid from the list is not sent again by itself', async (app) => {
  const { page, texts, control } = app;
  const { createOrder, myOrders } = texts.shop;
  const { screen, pay, total, agree, listBills, closeDialog, endFaults } = getCheckout(app);
  const { unconfirmed } = texts.connection;
  app.expectConsoleErrors(/net::ERR_.*v1\/orders/, /Error on shop order creation/);
  await control('cart', { counts: { 1010: 1 } });
  await startAt(app, 'ShopCreateOrder', undefined, { store: storedDraft() });
  await total(12_000).waitFor();
  await agree();
  await control('faults', { path: ORDERS, method: 'POST', kind: 'drop-response', times: 1 });
  // Unlike in the journey before, the list of orders fails too. The app cannot find the order and
  // has to tell the buyer that it is unconfirmed.
  await control('faults', { path: ORDERS, method: 'GET', kind: 'drop' });
  await pay.click();
  const dialog = page.getByRole('dialog').filter({ hasText: unconfirmed });
  // The dialog names the sum and the time, by which the buyer can recognise the order in the list.
  await dialog.getByText(/^Your order of 12\s000\s₽, \d\d:\d\d$/).waitFor();
  await endFaults();
  // The order did reach the shop, so once the faults have ended it can be found and paid there.
  await dialog.getByRole('link', { name: myOrders.title }).click();

  const card = page.getByTestId(`ORDER_${NEXT_NUMBER}`);
  await card.getByRole('button', { name: createOrder.pay }).click();
  await answerPayment(page, 'Pay');
  await closeDialog(createOrder.paymentResult.success.title, texts.common.back);
  await card.getByText(myOrders.states.P).waitFor();
  await page.getByTestId('MY_ORDERS').getByRole('button', { name: texts.common.back }).click();

  // The checkout does not take the payment in the list as an answer to its question. It asks
  // again, and closing the dialog sends nothing.
  await whenNotBusy(pay).click();
  await closeDialog(unconfirmed);
  // The button must be ready again before the bills are read, or a request still under way would
  // be overlooked.
  await whenNotBusy(pay).waitFor();
  assert.equal(await screen.count(), 1);
  assert.deepEqual(await listBills(), [[12_000, 'paid']]);
});

journey('an order opens its payment page while the list of orders does not respond', async (app) => {
  const { page, control } = app;
  const { pay, total, agree } = getCheckout(app);
  await control('cart', { counts: { 1010: 1 } });
  await startAt(app, 'MyOrders', undefined, { store: storedDraft() });
  // The list loads once before the fault is set, so what hangs later is a new request for it.
  await page.getByTestId(`ORDER_${NEXT_NUMBER - 1}`).waitFor();
  await openRoute(page, 'ShopCreateOrder');
  await total(12_000).waitFor();
  await agree();
  // Set after the total has appeared, so the checkout has its data and just the requests that
  // follow the order get no answer.
  await control('faults', { path: ORDERS, method: 'GET', kind: 'hang' });
  await pay.click();
  await getProviderPage(page)
    .getByText(/12\s000/)
    .waitFor();
});

journey('no second order can be sent while one is running, and its result shows anywhere', async (app) => {
  const { page, texts, control } = app;
  const { createOrder, myOrders } = texts.shop;
  const { pay, total, agree, listBills, screen } = getCheckout(app);
  const submit = page.getByTestId('SHOP_CART').getByRole('button', { name: texts.shop.submitOrder });
  // Takes the screen as an argument, because several open screens can each have a back button.
  const back = (place: Locator) => place.getByRole('button', { name: texts.common.back }).click();
  await control('cart', { counts: { 1010: 1 } });
  const callApi = await startAt(app, 'ShopCart', undefined, { store: storedDraft() });
  // Holds back the answer to the order until letThrough is called. Other requests to this address
  // are not delayed.
  const { letThrough } = await delayResponses(page, `**${ORDERS}`, (sent) => sent.method() === 'POST');
  await submit.click();
  await total(12_000).waitFor();
  await agree();
  // The request must have left before the buyer goes back, or there would be no running order to
  // return to.
  await Promise.all([
    page.waitForRequest((sent) => sent.method() === 'POST' && sent.url().endsWith(ORDERS)),
    pay.click(),
  ]);

  await back(screen);
  await submit.click();
  await total(12_000).waitFor();
  await agree();
  // The button in the reopened checkout is busy and disabled, so the running order blocks it there
  // as well.
  await pay.and(page.locator('[aria-busy=true]:disabled')).waitFor();
  await back(screen);
  await back(page.getByTestId('SHOP_CART'));
  await openRoute(page, 'ProductDetails', { productId: '1002' });
  // The second product must be in the cart before the order is answered. Otherwise the last check
  // could not tell whether the app removes just the ordered items.
  await Promise.all([
    page.waitForResponse(
      (response) => response.request().method() === 'GET' && /v1\/cart$/.test(response.url()),
    ),
    page.getByRole('button', { name: texts.shop.addToCart }).click(),
  ]);
  letThrough();
  // The buyer is on a product page by now, so the result arrives in a banner with its own button
  // to pay.
  await findButton(findBanner(page), createOrder.pay).click();
  await answerPayment(page, 'Pay');
  await page.getByRole('dialog').getByRole('button', { name: texts.common.back }).click();
  await page.getByTestId(`ORDER_${NEXT_NUMBER}`).getByText(myOrders.states.P).waitFor();
  assert.deepEqual(await listBills(), [[12_000, 'paid']]);
  // Only what was ordered has left the cart.
  await retryUntilPasses(async () => {
    const { products } = await callApi<{ products: { id: string }[] }>('/shop/v1/cart');
    assert.deepEqual(
      products.map(({ id }) => id),
      ['1002'],
    );
  });
});

journey('a buyer pays what the checkout shows, also when the cart changes on another device', async (app) => {
  const { page, texts, control } = app;
  const { createOrder } = texts.shop;
  const { pay, total, agree, listBills, closeDialog } = getCheckout(app);
  app.expectConsoleErrors(/status of 400.*v1\/orders/, /Error on shop order creation/);
  await control('cart', { counts: { 1002: 1 } });
  const visitor = new Visitor(app);
  // A free courier in the draft keeps the totals equal to the price of the products: 990, then
  // 4950 for five and 1980 for two.
  await startAt(app, 'ShopCreateOrder', undefined, {
    store: storedDraft({ delivery: { ...deliveries.freeCourier, price: 0 } }),
  });
  await total(990).waitFor();
  await agree();
  // A request that still runs would show the change before the tap.
  await visitor.waitForIdleNetwork();
  await control('cart', { counts: { 1002: 5 } });
  // This tap does not send an order. It finds the changed cart, shows the new total and asks the
  // buyer to check it.
  await pay.click();
  await page.getByText(createOrder.checkPlease).waitFor();
  await total(4950).waitFor();
  assert.deepEqual(await listBills(), []);

  // The cart changes between the last check and the order: the refusal makes the app refetch the price.
  const refusal = { status: 400, body: { message: 'Стоимость изменилась' } };
  // The refusal is injected and applies once, so the order sent after the new price has appeared
  // goes through.
  await control('faults', { path: ORDERS, method: 'POST', times: 1, ...refusal });
  // Holds the order before it reaches the shop. The cart can then change after the app has made
  // its own check, which is the gap this part tests.
  const letThrough = await delayRequests(page, `**${ORDERS}`, (request) => request.method() === 'POST');
  await Promise.all([
    page.waitForRequest((sent) => sent.method() === 'POST' && sent.url().endsWith(ORDERS)),
    whenNotBusy(pay).click(),
  ]);
  await control('cart', { counts: { 1002: 2 } });
  letThrough();
  await closeDialog(refusal.body.message);
  // Two items at 990. The total is awaited before the next tap, so the buyer pays a sum that was
  // shown.
  await total(1980).waitFor();
  await whenNotBusy(pay).click();
  await getProviderPage(page)
    .getByText(/1\s980/)
    .waitFor();
  // The refused order has left no bill behind.
  assert.deepEqual(await listBills(), [[1980, 'open']]);
});

journey(
  'a promo code that changes or expires during the checkout shows a message before an order is sent',
  async (app) => {
    const { page, texts, control } = app;
    const { checkPlease, promocode } = texts.shop.createOrder;
    const { screen, pay, total, agree, listBills, closeDialog, endFaults } = getCheckout(app);
    const CHECK = '/shop/v1/orders/info/check-promo';
    app.expectConsoleErrors(/status of 404.*check-promo/, /Error on shop order creation/);
    await control('cart', { counts: { 1010: 1 } });
    await startAt(app, 'ShopCreateOrder', undefined, { store: storedDraft() });
    await total(12_000).waitFor();
    await agree();
    // Replaces the discount in the responses with 50, so 12 000 becomes 6000. Without the fault,
    // the same code gives 10%, hence 10 800.
    await control('faults', { path: CHECK, damage: { at: 'discountValue', value: 50 } });
    await screen.getByTestId('PROMO_CODE_INPUT').fill('SALE10');
    await total(12_000, 6000).waitFor();
    await endFaults();
    // The tap checks the code again, finds the smaller discount and shows it instead of sending
    // the order.
    await whenNotBusy(pay).click();
    await page.getByText(checkPlease).waitFor();
    await total(12_000, 10_800).waitFor();

    const refusal = { status: 404, body: { message: 'Срок действия кода истёк' } };
    // This fault has no limit and stays until the end. The last order must therefore go through
    // without the code.
    await control('faults', { path: CHECK, ...refusal });
    await whenNotBusy(pay).click();
    await closeDialog(refusal.body.message);
    await screen.getByText(promocode.invalid).waitFor();
    // The pattern allows no sum before this one, so the struck-through price has gone together
    // with the discount.
    await total(12_000).waitFor();
    assert.deepEqual(await listBills(), []);
    // With the code marked as invalid, the buyer can still order at the full price shown.
    await whenNotBusy(pay).click();
    await getProviderPage(page)
      .getByText(/12\s000/)
      .waitFor();
    assert.deepEqual(await listBills(), [[12_000, 'open']]);
  },
);
