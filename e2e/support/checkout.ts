/*
 * Prepares a checkout in two ways: `storedDraft` builds storage entries for `fillStores`, and
 * `typeAddress` fills in the fields on the screen.
 */
import type { Page } from 'playwright-core';

import type { ShopOrderInfo } from '@/features/shop/draft/shopOrderInfo';
import { GeneralStorageKeysEnum as Keys } from '@/services/storage/generalStorageKeys';
import { deliveries } from '@sandbox/data/shop/deliveries';
import { shopPayments } from '@sandbox/data/shop/shopOrders';

import type { StoreEntries } from './phone';

const address = {
  city: 'Москва',
  full: 'г Москва, Ольховая улица, д 7',
  street: 'Ольховая улица',
  house: '7',
};

/** Stored choices of a previous order in Moscow, with delivery by courier by default. */
export function storedDraft(changes: Partial<ShopOrderInfo> = {}): StoreEntries {
  // `changes` replace whole fields. A new `address` does not alter `target`, which keeps the
  // Moscow one unless it is passed too.
  const draft = {
    address,
    // An outdated price, from a previous cart.
    delivery: { ...deliveries.courier, price: 1 },
    target: { address: address.full },
    payment: shopPayments[0],
    ...changes,
  };
  const entries = [
    [Keys.SHOP_DELIVERY_ADDRESS, draft.address],
    [Keys.SHOP_DELIVERY_TYPE, draft.delivery],
    [Keys.SHOP_DELIVERY_TARGET, draft.target],
    [Keys.SHOP_PAYMENT_METHOD, draft.payment],
  ] as const;
  // Empty choices get no key: `storedDraft({ payment: undefined })` overrides the default and
  // leaves three entries. The values are JSON already and `fillStores` encodes them once more, so
  // the store holds strings.
  return Object.fromEntries(
    entries.flatMap(([key, value]) => (value ? [[`general:${key}`, JSON.stringify(value)]] : [])),
  );
}

/** Call it on the address screen. */
export async function typeAddress(page: Page, city: string, street: string, house: string) {
  await page.getByTestId('CITY_INPUT').fill(city);
  await page.getByTestId('STREET_INPUT').fill(street);
  await page.getByTestId('HOUSE_INPUT').fill(house);
}
