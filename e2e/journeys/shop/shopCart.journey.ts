/*
 * One journey takes a cart with several problems to the checkout. It corrects the lines, then lets
 * a price change and a failed check interrupt the order, since a tap on the order button first has
 * the cart checked by the shop. The checkout opens when such a check finds nothing new.
 */
import assert from 'node:assert/strict';

import { type Journey, journey } from '../../support/journey';
import { startAt } from '../../support/startAt';

const CHECK = '/shop/v1/cart/check-cart';

/**
 * The dot in the patterns stands for whatever character separates the thousands.
 */
const totalOf = ({ page }: Journey, amount: RegExp) =>
  page.getByTestId('TOTAL_PRICE').filter({ hasText: amount }).waitFor();

journey(
  'a buyer corrects the lines of a cart, and can order only when a new check finds no changes',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    await control('cart', { counts: { 1001: 2, 1002: 1, 1003: 5, 1005: 1 } });
    await control('products/1005', { isDisabled: true });
    await startAt(app, 'ShopCart');
    const line = (id: number) => page.getByTestId(`CART_ITEM_${id}`);
    await line(1001).getByText('ФУТБОЛКА "ДОРОГА"').waitFor();

    await line(1005).getByText(texts.common.delete).click();
    await line(1003).getByTestId('MINUS_BUTTON').click();
    await totalOf(app, /^7.860/);

    const order = page.getByRole('button', { name: texts.shop.submitOrder });
    // Waits until the button can be pressed, so the price changes after the app has settled on the
    // old one.
    await order.click({ trial: true });
    await control('products/1002', { price: 1090 });
    await order.click();
    const notice = page.getByTestId('CART_CHANGES');
    await notice.getByText(/1.090/).waitFor();
    // The cart is checked again when the notice has closed. The order button is enabled before that.
    await Promise.all([
      page.waitForResponse((response) => response.url().includes(CHECK)),
      notice.getByRole('button', { name: texts.common.close }).click(),
    ]);
    // Product 1002 went from 990 to 1090 and is in the cart once, so 7860 becomes 7960.
    await totalOf(app, /^7.960/);

    await order.click({ trial: true });
    expectConsoleErrors(/status of 503/);
    await control('faults', {
      path: CHECK,
      status: 503,
      times: 1,
      body: { message: 'Склад занят' },
    });
    // The check fails once with a message, which is shown while the cart stays open. The next tap
    // passes.
    await order.click();
    await page.getByText('Склад занят').waitFor();
    assert.ok(await page.getByTestId('SHOP_CART').isVisible());

    await order.click();
    await page.getByTestId('SHOP_CART').waitFor({ state: 'hidden' });
  },
);
