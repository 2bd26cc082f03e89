/*
 * Drives the choice of a pickup point in a browser, starting from a stored order draft so that the
 * earlier checkout steps are skipped. The first journey follows one point through scrolling,
 * search, selection without a network and the return of its price. The second checks that an empty
 * city gives the same message in both views.
 */
import assert from 'node:assert/strict';

import { deliveries } from '@sandbox/data/shop/deliveries';

import { storedDraft } from '../../support/checkout';
import { journey } from '../../support/journey';
import { startAt } from '../../support/startAt';

journey(
  'a search shows its first pickup point, and a point chosen offline gets its price once online',
  async (app) => {
    const { page, texts } = app;
    const { createOrder } = texts.shop;
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const card = page.getByTestId(`DELIVERY_METHOD_${deliveries.toPoint.id}`);
    const firstPoint = page.getByText('Ольховая улица, 1', { exact: true });
    app.expectConsoleErrors(/net::ERR_INTERNET_DISCONNECTED/);
    await startAt(app, 'ShopOrderDeliveryMethod', undefined, { store: storedDraft() });
    await card.click();
    await button(createOrder.selectPickup).click();
    await button(createOrder.byList).click();

    // The wheel acts at the mouse position, so the pointer must be over the list first. Scrolling
    // removes the first row from the page, so the later click proves that the search brought it
    // back.
    await firstPoint.hover();
    await page.mouse.wheel(0, 4000);
    await firstPoint.waitFor({ state: 'detached' });
    await page.getByTestId('ORDER_TARGET').getByRole('textbox').fill('улица');
    await firstPoint.click();

    await page.context().setOffline(true);
    await button(texts.common.select).click();
    await card.getByText(texts.connection.notConnection).waitFor();
    // An unknown price must not be shown as free. The count does not wait, so it follows the
    // connection message.
    assert.equal(await page.getByText(createOrder.free).count(), 0);
    await page.context().setOffline(false);
    // Nothing is tapped after the network returns, so the card has to get the price by itself.
    await card.getByText(/^150\s₽/).waitFor();
  },
);

journey('a city without pickup points says so, on the map and in the list', async (app) => {
  const { page, texts } = app;
  const { byList, noPoints } = texts.shop.createOrder;
  const address = {
    city: 'Казань',
    full: 'г Казань, Ольховая улица, д 7',
    street: 'Ольховая улица',
    house: '7',
  };
  await startAt(app, 'ShopOrderTargetConfig', undefined, {
    store: storedDraft({ address, delivery: deliveries.toPoint, target: null }),
  });
  await page.getByText(noPoints).waitFor();
  await page.getByRole('button', { name: byList, exact: true }).click();
  await page.getByText(noPoints).waitFor();
});
