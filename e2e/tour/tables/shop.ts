/*
 * Lists the stops of the app tour through the shop: how to open a route, and what must be visible
 * there as proof that it works. Sandbox data is set up by `prepare` and by `params` functions,
 * which run in that order before the app starts, while `act` works on the running page. A stop
 * with `store` or `prepare` gets a start of its own; plain stops of one user can share a start. An
 * array holds variants of one route, such as a guest or an empty cart.
 */
import type { ShopRouteParams } from '@/features/shop/routeParams';
import type { TabRouteParams } from '@/navigation/routeParams';
import { deliveries, listPickupPoints } from '@sandbox/data/shop/deliveries';

import { storedDraft, typeAddress } from '../../support/checkout';
import { getProviderPage } from '../../support/payment';
import { untilStill } from '../../support/untilStill';
import type { TourTable } from '../stop';

/**
 * `Shop` is a tab and has its params in `TabRouteParams`, so `Pick` adds that one key to the
 * shop's own routes.
 */
export const shopTour: TourTable<ShopRouteParams & Pick<TabRouteParams, 'Shop'>> = {
  Shop: { shows: ({ shop }) => shop.forLunaroOwners },
  ShopOrderRecipientConfig: { shows: ({ shop }) => shop.createOrder.needPassport },
  ShopOrderBonusesConfig: { shows: { testId: 'ORDER_BONUSES' } },
  ShopOrderPaymentMethodConfig: {
    store: storedDraft(),
    shows: ({ shop }) => shop.createOrder.paymentMethods[8],
  },
  ShopOrderReturnCancel: [
    { params: { id: 'order-52006', type: 'return' }, shows: ({ shop }) => shop.returnAndCancel.returnButton },
    {
      variant: 'cancel',
      params: { id: 'order-52010', type: 'cancel' },
      shows: ({ shop }) => shop.returnAndCancel.cancelButton,
    },
  ],
  ShopOrderReview: [
    { params: { id: 'order-52006' }, shows: 'ФУТБОЛКА "ДОРОГА"' },
    { variant: 'sent', params: { id: 'order-52001' }, shows: ({ shop }) => shop.orderReview.alreadySent },
  ],
  ShopPaymentView: {
    // The whole answer, `{ url }`, becomes the route's params. It is fetched before the backend is
    // made to fail, so a failing round has a payment address too.
    params: ({ control }) => control<{ url: string }>('payments', {}),
    act: (page) => getProviderPage(page).getByRole('button').first().waitFor(),
    shows: { testId: 'PAYMENT_PAGE' },
    isOneScreen: true,
  },
  ProductsList: { params: { title: 'ARVEL' }, shows: { testId: 'PRODUCT_ITEM_1' } },
  ProductDetails: { params: { productId: '1003' }, shows: { testId: 'PRODUCT_PRICE' } },
  ShopCart: [
    {
      // The cart is filled first, so product 1005 is already in it when it becomes unavailable.
      prepare: async ({ control }) => {
        await control('cart', { counts: { 1001: 2, 1003: 5, 1004: 1, 1005: 1, 1038: 12 } });
        await control('products/1005', { isDisabled: true });
      },
      shows: ({ shop }) => shop.cart.disabled,
    },
    {
      variant: 'changed',
      // The prices change after the cart is filled, and the expected text is about that change. At
      // the new prices the cart is worth 2 × 1690 + 890 = 4270 before discounts.
      prepare: async ({ control }) => {
        await control('cart', { counts: { 1001: 2, 1002: 1 } });
        await control('products/1001', { price: 1690, bonusesPercent: 20 });
        await control('products/1002', { price: 890 });
      },
      act: (page) => untilStill(page.getByTestId('CART_CHANGES')),
      shows: ({ shop }) => shop.cart.priceChanged,
      isOneScreen: true,
    },
    { variant: 'empty', user: 'guest', shows: ({ shop }) => shop.cartIsEmpty },
  ],
  ProductFilters: {
    params: { filters: { rootCategoryIds: ['610', '620'] } },
    act: async (page) => {
      await page.getByText('Одежда ARVEL').click();
      await page.getByText('Футболки').click();
    },
    shows: /, ₽/,
  },
  ShopCreateOrder: [
    {
      store: storedDraft(),
      prepare: ({ control }) => control('cart', { counts: { 1001: 2, 1002: 1, 1005: 1 } }),
      // No button is pressed: filling in the code alone must bring up the discount.
      act: (page) => page.getByTestId('PROMO_CODE_INPUT').fill('SHIRT25'),
      shows: '-25%',
    },
    { variant: 'guest', user: 'guest', shows: ({ common }) => common.notFilled },
  ],
  ShopOrderTargetConfig: [
    {
      store: storedDraft(),
      // `nth` counts from 0, so this waits for a fourth cluster on the map.
      act: (page) => page.locator('.map-cluster').nth(3).waitFor(),
      shows: { testId: 'TARGET_SEARCH' },
      isOneScreen: true,
    },
    {
      variant: 'list',
      store: storedDraft(),
      act: (page, { shop }) => page.getByRole('button', { name: shop.createOrder.byList }).click(),
      shows: 'Прибрежный проезд, 2',
      isOneScreen: true,
    },
  ],
  ShopOrderUserAddress: {
    // Only 'улица' is typed as the street, so 'Малиновая' in the expected address must come from
    // the address lookup.
    act: (page) => typeAddress(page, 'Москва', 'улица', '7'),
    shows: 'г Москва, Малиновая улица, д 7',
  },
  MyOrders: [
    { shows: '№52012' },
    { variant: 'guest', user: 'guest', shows: ({ common }) => common.nothingFound },
  ],
  CarStickerOrders: { shows: 'Гоночные полосы' },
  ShopOrderDetails: [
    { params: { id: 'order-52006' }, shows: 'Москва, Яблоневый бульвар, 5' },
    { variant: 'unpaid', params: { id: 'order-52012' }, shows: ({ shop }) => shop.orderDetails.bonuses },
    {
      variant: 'unknown',
      params: { id: 'nothing' },
      refusals: [/status of 404/],
      // The unknown order makes the backend answer 404. Without `refusals`, the console error
      // about it would be reported as a problem.
      shows: ({ common }) => common.nothingFound,
    },
  ],
  ShopDealerInfo: {
    params: {
      id: 4201,
      name: 'Север Моторс',
      address: 'улица Ясная 5',
      brand: { id: 'brand-arvel', data: { name: 'Arvel' } },
    },
    shows: 'point4201@example.com',
    isOneScreen: true,
  },
  ShopOrderDeliveryMethod: [
    {
      store: storedDraft(),
      act: (page, { shop }) => page.getByRole('button', { name: shop.createOrder.specifyAddress }).click(),
      shows: '1–2 дня',
    },
    {
      variant: 'point',
      store: storedDraft({ delivery: deliveries.toPoint, target: listPickupPoints('Москва')[0] }),
      shows: ({ shop }) => shop.createOrder.choosePickup,
    },
  ],
};
