import type { ShopRouteParams } from '@/features/shop/routeParams';
import type { TabRouteParams } from '@/navigation/routeParams';

import { storedDraft } from '../../support/checkout';
import { getProviderPage } from '../../support/payment';
import type { TourTable } from '../stop';

export const shopTour: TourTable<ShopRouteParams & Pick<TabRouteParams, 'Shop'>> = {
  Shop: { shows: ({ shop }) => shop.forLunaroOwners },
  ShopOrderRecipientConfig: { shows: ({ shop }) => shop.createOrder.needPassport },
  ShopOrderBonusesConfig: { shows: { testId: 'ORDER_BONUSES' } },
  ShopOrderPaymentMethodConfig: {
    store: storedDraft(),
    shows: ({ shop }) => shop.createOrder.paymentMethods[8],
  },
  ShopOrderReturnCancel: 'unbuilt',
  ShopOrderReview: 'unbuilt',
  ShopPaymentView: {
    params: ({ control }) => control<{ url: string }>('payments', {}),
    act: (page) => getProviderPage(page).getByText('Decline').waitFor(),
    shows: { testId: 'PAYMENT_PAGE' },
    isOneScreen: true,
  },
  ProductsList: { params: { title: 'ARVEL' }, shows: { testId: 'PRODUCT_ITEM_1' } },
  ProductDetails: { params: { productId: '1003' }, shows: { testId: 'PRODUCT_PRICE' } },
  ShopCart: [
    {
      prepare: async ({ control }) => {
        await control('cart', { counts: { 1001: 2, 1003: 5, 1004: 1, 1005: 1, 1038: 12 } });
        await control('products/1005', { isDisabled: true });
      },
      shows: ({ shop }) => shop.cart.disabled,
    },
    {
      variant: 'changed',
      prepare: async ({ control }) => {
        await control('cart', { counts: { 1001: 2, 1002: 1 } });
        await control('products/1001', { price: 1690, bonusesPercent: 20 });
        await control('products/1002', { price: 890 });
      },
      shows: ({ shop }) => shop.cart.priceChanged,
      isOneScreen: true,
    },
    { variant: 'empty', user: 'guest', shows: ({ shop }) => shop.cartIsEmpty },
  ],
  ProductFilters: { shows: /, ₽/ },
  ShopCreateOrder: [
    {
      store: storedDraft(),
      prepare: ({ control }) => control('cart', { counts: { 1001: 2, 1002: 1, 1005: 1 } }),
      act: (page) => page.getByTestId('PROMO_CODE_INPUT').fill('SHIRT25'),
      shows: '-25%',
    },
    { variant: 'guest', user: 'guest', shows: ({ common }) => common.notFilled },
  ],
  ShopOrderTargetConfig: 'unbuilt',
  ShopOrderUserAddress: 'unbuilt',
  MyOrders: 'unbuilt',
  CarStickerOrders: 'unbuilt',
  ShopOrderDetails: 'unbuilt',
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
  ShopOrderDeliveryMethod: 'unbuilt',
};
