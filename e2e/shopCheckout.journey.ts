/*
 * Drives the checkout of the shop from a prepared draft to a paid, declined or unanswered order.
 * `getCheckout` gives each journey the same locators and helpers, and the sandbox supplies the
 * cart, the faults and the list of bills. The bills are the main proof: after a double press, a
 * changed price or a lost answer there must be exactly one, with the amount the user was shown.
 * Consent is given by `agree` before paying, and once more when the checkout is opened again.
 */
import assert from 'node:assert/strict';

import { deliveries, listPickupPoints } from '@sandbox/data/deliveries';
import type { Payment } from '@sandbox/outside/payments';

import { storedDraft } from './support/checkout';
import { type Journey, journey } from './support/journey';
import { answerPayment } from './support/payment';
import { getRouteName, startAt } from './support/startAt';

const ORDERS = '/shop/v1/orders';

function getCheckout({ page, texts, control }: Journey) {
  const screen = page.getByTestId('CREATE_ORDER_SCREEN');
  // The pattern of `total` allows a space between digits and is anchored at both ends.
  // `total(4270, 3520)` matches `4 270 ₽ 3 520 ₽`, while `total(3520)` does not, because the
  // struck-through sum comes first.
  return {
    screen,
    pay: screen.getByTestId('PAY_BUTTON'),
    /** As digits: the struck-through sum, if there is one, and then the total. */
    total: (...sums: number[]) =>
      screen.getByTestId('ORDER_TOTAL').filter({
        hasText: new RegExp(`^${sums.map((sum) => [...String(sum)].join('\\s?')).join('\\D+')}\\s₽$`),
      }),
    // A click goes to the centre by default; near the corner it hits the box itself rather than
    // what stands beside it.
    agree: () => screen.getByRole('checkbox').click({ position: { x: 12, y: 12 } }),
    listBills: async () =>
      (await control<Payment[]>('payments')).map(({ amount, status }) => [amount, status]),
    closeDialog: (text: string, name = texts.common.close) =>
      page.getByRole('dialog').filter({ hasText: text }).getByRole('button', { name }).last().click(),
  };
}

journey(
  'two presses make one order to a point, at the total that was shown with its promo code',
  async (app) => {
    const { page, texts, control } = app;
    const { createOrder } = texts.shop;
    const { screen, pay, total, agree, listBills, closeDialog } = getCheckout(app);
    app.expectConsoleErrors(/status of 503.*calculation-delivery/, /status of 404.*check-promo/);
    await control('cart', { counts: { 1001: 2, 1002: 1 } });
    await control('faults', { path: '*/calculation-delivery', status: 503 });
    const store = storedDraft({
      delivery: deliveries.toPoint,
      target: listPickupPoints('Москва')[4],
      payment: null,
    });
    await startAt(app, 'ShopCreateOrder', undefined, { store });

    await agree();
    await screen.getByRole('button', { name: createOrder.paymentMethod }).click();
    await page.getByTestId('ORDER_CHOICE').getByRole('button', { name: texts.common.select }).click();
    await screen.getByText(createOrder.paymentMethods[8]).waitFor();

    const retry = screen.getByRole('button', { name: texts.common.tryAgain });
    await retry.waitFor();
    assert.ok(await pay.isDisabled());
    // A delivery price that failed to load must not pass for free delivery. These checks do not
    // wait, so they come after the retry button has appeared.
    assert.equal(await screen.getByText(createOrder.free).count(), 0);
    await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
    await retry.click();
    await total(4270).waitFor();

    // The first code is unknown, the second fits nothing in this cart, and the third is accepted
    // even in small letters. It takes 750 off, from 4270 to 3520.
    const code = screen.getByTestId('PROMO_CODE_INPUT');
    await code.fill('NOTHING');
    await screen.getByText(createOrder.promocode.invalid).waitFor();
    await code.fill('ROOF15');
    await screen.getByText(createOrder.promocode.noApplicableItemsInCart).waitFor();
    await code.fill('shirt25');
    await total(4270, 3520).waitFor();

    await pay.click({ trial: true });
    // The trial click above waits until the button can be pressed. Both clicks then run in one
    // task of the page, so no asynchronous update can come between them and disable the button.
    await pay.evaluate((button: HTMLElement) => [button, button].forEach((same) => same.click()));
    await answerPayment(page, 'Decline');
    await closeDialog(createOrder.paymentResult.error.title, texts.common.back);
    await page.getByTestId('PAYMENT_PAGE').waitFor({ state: 'detached' });
    assert.equal(await getRouteName(page), 'MyOrders');
    assert.equal(await screen.count(), 0);
    assert.deepEqual(await listBills(), [[3520, 'declined']]);
    assert.doesNotMatch(JSON.stringify(await control('reports')), /"purchase"|Образцовая/);
  },
);

journey('a price that changes under the checkout is told in the cart, and then paid', async (app) => {
  const { page, texts, control } = app;
  const { screen, pay, total, agree, listBills, closeDialog } = getCheckout(app);
  await control('cart', { counts: { 1002: 1 } });
  const ask = await startAt(app, 'ShopCart', undefined, { store: storedDraft() });
  const submit = page.getByTestId('SHOP_CART').getByRole('button', { name: texts.shop.submitOrder });
  await submit.click();
  await total(1440).waitFor();
  await agree();
  // Changed after the total was shown, so the order does not go through at the old sum and the
  // user is taken back to the cart.
  await control('products/1002', { price: 1200 });
  await pay.click();
  await screen.waitFor({ state: 'detached' });
  assert.equal(await getRouteName(page), 'ShopCart');
  await closeDialog(texts.shop.cart.priceChanged);
  await submit.click();
  // 1650 is the new price of 1200 plus 450 for the rest of the order. The reopened checkout needs
  // the consent again.
  await total(1650).waitFor();
  await agree();
  await pay.click();
  await answerPayment(page, 'Pay');
  await closeDialog(texts.shop.createOrder.paymentResult.success.title, texts.common.back);
  assert.deepEqual(await listBills(), [[1650, 'paid']]);
  assert.deepEqual((await ask<{ products: unknown[] }>('/shop/v1/cart')).products, []);
});

journey('certificates need no delivery, and an order whose answer is lost is not sent again', async (app) => {
  const { page, texts, control } = app;
  const { createOrder } = texts.shop;
  const { screen, pay, total, agree, listBills, closeDialog } = getCheckout(app);
  app.expectConsoleErrors(/net::ERR_.*v1\/orders/, /Error on shop order creation/);
  await control('cart', { counts: { 1010: 1 } });
  await startAt(app, 'ShopCreateOrder', undefined, { store: storedDraft() });
  await screen.getByText(createOrder.recipientHint).click();

  const recipient = page.getByTestId('ORDER_RECIPIENT');
  const save = recipient.getByRole('button', { name: texts.common.save });
  await recipient.getByTestId('FIELD.email').fill('');
  await recipient.getByRole('radio', { name: texts.profile.email }).click();
  // Email as the means of contact needs an address, so saving is blocked until the phone is chosen
  // instead.
  await save.and(page.locator(':disabled')).waitFor();
  await recipient.getByRole('radio', { name: texts.profile.phone }).click();
  await recipient.getByTestId('FIELD.firstName').fill('Надежда');
  await save.click();
  await screen.getByText('Дорожная Надежда Павловна').waitFor();

  await total(12_000).waitFor();
  await agree();
  // `drop-answer` loses the response but not the order, which is why a bill exists although the
  // page saw an error.
  await control('faults', { path: ORDERS, method: 'POST', kind: 'drop-answer', times: 1 });
  await pay.click();
  await closeDialog(texts.request.error.title);
  // The button is usable again, yet is not pressed: the single open bill shows that the app did
  // not repeat the order by itself.
  await pay.click({ trial: true });
  assert.deepEqual(await listBills(), [[12_000, 'open']]);
});
