/*
 * Pays for an order on the bank's page and checks that the result follows the order status given
 * by the shop. Faults hold back that status, and direct changes to the order imitate a payment
 * made elsewhere. Both journeys use the same order and end with its card in the paid state.
 */
import assert from 'node:assert/strict';

import { closeDialog } from '../../support/forms';
import { journey } from '../../support/journey';
import { answerPayment, confirmByCode } from '../../support/payment';
import { startAt } from '../../support/startAt';

journey("a payment succeeds only when the shop confirms it, whatever the bank's page shows", async (app) => {
  const { page, texts, control, sandboxUrl } = app;
  const { pay, paymentResult } = texts.shop.createOrder;
  const card = page.getByTestId('ORDER_52012');
  const checking = page.getByText(paymentResult.checking);
  const dialog = page.getByRole('dialog');
  // Waits until the payment page is gone, because the next step taps the order card behind it.
  const leave = async (text: string) => {
    await closeDialog(app, text, texts.common.back);
    await page.getByTestId('PAYMENT_PAGE').waitFor({ state: 'detached' });
  };
  await startAt(app, 'MyOrders');
  await card.getByRole('button', { name: pay }).click();
  await confirmByCode(page);
  await checking.waitFor();
  await answerPayment(page, 'Decline');
  await leave(paymentResult.error.text);

  await card.getByRole('button', { name: pay }).click();
  // The bank notifies the shop late.
  await control('faults', { path: '/shop/v1/orders/order-52012', status: 200, body: { status: 'N' } });
  // The fault has no limit on its uses, so the shop keeps answering N although the bank has
  // accepted the payment. The app must go on checking and show no result.
  await answerPayment(page, 'Pay');
  await checking.waitFor();
  assert.equal(await dialog.count(), 0);
  // Removing the fault reveals the real status. Nothing is tapped in between, so the app has to
  // ask the shop again by itself.
  await fetch(`${sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await leave(paymentResult.success.text);
  await card.getByText(texts.shop.myOrders.states.P).waitFor();
});

journey('an order that was paid elsewhere is not paid again, and loses its Pay button', async (app) => {
  const { page, texts, control } = app;
  const card = page.getByTestId('ORDER_52012');
  app.expectConsoleErrors(/status of 409.*payment-link/);
  await startAt(app, 'MyOrders');
  const pay = card.getByRole('button', { name: texts.shop.createOrder.pay });
  // The button must be on screen before the order is changed, otherwise the app could load the
  // paid status at once and never offer the payment.
  await pay.waitFor();
  await control('orders/52012', { status: 'P' });
  await pay.click();
  await page.getByText('Этот заказ не ждёт оплаты.').waitFor();
  await card.getByText(texts.shop.myOrders.states.P).waitFor();
  assert.equal(await pay.count(), 0);
});
