/*
 * A guest goes through the shop from the start page to a product in the cart, by way of filters
 * and search. The journey compares the requests and the analytics event that the taps cause, as
 * well as what the screen shows. Injected failures check that a broken section loads later and
 * that a refused cart change is rolled back.
 */
import assert from 'node:assert/strict';

import type { EcommerceEvent } from '@/platform/analytics/types';

import { untilDisabled, whenNotBusy } from '../../support/buttons';
import { journey } from '../../support/journey';
import { SCREEN } from '../../support/phone';
import { openRoute, startAt } from '../../support/startAt';

journey(
  'a guest finds a product and adds it; a failed change is undone, and the cart is kept after a reload',
  async (app) => {
    const { page, texts, control, open, expectConsoleErrors } = app;
    const { common, shop } = texts;
    const list = page.getByTestId('PRODUCTS_LIST');
    const tile = list.getByTestId('PRODUCT_ITEM_1');
    const cartButton = (name: string) => whenNotBusy(tile.getByRole('button', { name, exact: true }));
    // Looks for a fragment of the raw request body, so the text passed in must match the
    // serialised JSON, including the order of its keys.
    const waitForProducts = (part: string) =>
      page.waitForResponse(
        (response) =>
          response.url().includes('/v1/products?') && !!response.request().postData()?.includes(part),
      );

    expectConsoleErrors(/status of 503/);
    await control('faults', { path: '/shop/v1/best-offers', status: 503, times: 2 });
    await startAt(app, 'Shop', undefined, { user: 'guest' });
    await page.getByTestId('MORE_ARVEL').click();
    await tile.waitFor();
    // The locator ".." steps from the text to its parent, the overlay itself. On a screen 400 wide
    // it would have to measure 168 by 160.
    const overlay = await list.getByText(shop.outOfStock).first().locator('..').boundingBox();
    assert.deepEqual(
      [overlay?.width, overlay?.height],
      [SCREEN.width / 2 - 32, 160],
      'the "out of stock" overlay must cover the whole picture',
    );

    await list.getByTestId('FILTER_BUTTON').click();
    const filters = page.getByTestId('PRODUCT_FILTERS');
    const apply = filters.getByRole('button', { name: common.apply });
    await filters.getByRole('textbox', { name: 'From' }).fill('0');
    // A lower limit of 0 alone does not make a filter that can be applied.
    await untilDisabled(apply);
    await filters.getByRole('textbox', { name: 'To' }).pressSequentially('1500.50');
    await filters.getByRole('button', { name: 'Одежда ARVEL' }).click();
    await filters.getByRole('checkbox', { name: common.selectAll }).click();
    for (const name of ['48', '56']) await filters.getByRole('checkbox', { name }).click();
    // The typed 1500.50 is sent as the whole number 1500, and the sizes are exactly the two tapped
    // last.
    await Promise.all([waitForProducts('"to":1500},"discount":false,"size":["48","56"]'), apply.click()]);
    await list.getByRole('button', { name: `${common.delete}: Футболки` }).click();
    await tile.getByText(/Бейсболка/).waitFor();

    await list.getByTestId('FILTER_BUTTON.BADGE').click();
    // Removing the product type from the list must leave the other filters in place, so size 56 is
    // still ticked.
    await filters.getByRole('checkbox', { name: '56', checked: true }).waitFor();
    await filters.getByRole('button', { name: shop.reset }).click();
    await apply.click();
    await list.getByTestId('FILTER_BUTTON.BADGE').waitFor({ state: 'detached' });

    await list.getByTestId('SEARCH_INPUT').fill('no such thing');
    await list.getByText(shop.noItems).waitFor();
    await list.getByTestId('SEARCH_INPUT').fill('дорога');

    // The event is recognised by its body, and the wait starts before the tap that sends it.
    const added = page.waitForRequest((sent) => !!sent.postData()?.includes('"addToCart"'));
    await cartButton(shop.addToCart).click();
    await cartButton(shop.deleteFromCart).waitFor();
    const { event } = (await added).postDataJSON() as { event: EcommerceEvent & { type: 'addToCart' } };
    assert.deepEqual(
      [event.item.product.sku, event.item.referrer?.type, event.item.referrer?.screen?.name],
      ['AC-1001', 'addItem', 'ProductsList'],
    );
    await control('faults', { path: '/shop/v1/cart*', status: 503, times: 1 });
    await cartButton(shop.deleteFromCart).click();
    await page.getByText('Failed on demand').waitFor();
    // After the error, the button offers removal again, so the product is back in the cart.
    await cartButton(shop.deleteFromCart).waitFor();

    // The section that failed at the start is requested again.
    await openRoute(page, 'Shop');
    await page.getByText(shop.bestOffers).waitFor();

    // Opens the app afresh, so the count below cannot come from the memory of the previous page.
    await open();
    await page.getByTestId('TAB_NEWS').waitFor({ state: 'attached', timeout: 60_000 });
    await openRoute(page, 'ProductDetails', { productId: 1001 });
    // One piece at 1500. The counter has to be in the page, but need not be visible.
    await page
      .getByTestId('CART_COUNT')
      .getByText(/^1\s+x\s+1\s500/)
      .waitFor({ state: 'attached' });
  },
);
