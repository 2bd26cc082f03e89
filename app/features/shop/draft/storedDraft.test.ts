/*
 * Tests how draft changes are stored, restored and merged, using the real storage module and a
 * query cache filled by hand. Before each test the storage is cleared and a complete draft is
 * written to it. The cases then change that draft, damage it or withdraw an offer, and compare
 * what comes back.
 */
import { QueryClient } from '@tanstack/react-query';

import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { type ShopOrderInfo, initialShopOrderInfo } from './shopOrderInfo';
import { keepRecentEdits, readStoredDraft, storeDraftChange } from './storedDraft';

const address = { city: 'Казань', full: 'Казань, Ясная 5', street: 'Ясная', house: '5', detail: null };
const detail = { entrance: '', floor: '', flat: '7', full: 'Квартира 7' };
const elsewhere = { ...address, full: 'Казань, Новая 1' };
const pickup = { id: 1, name: 'В пункт', deliveryType: 'pvz' } as const;
const courier = { id: 2, name: 'Курьер', deliveryType: 'courier' } as const;
const payment = { id: 5, name: 'Картой' };
const target = { id: 'point-1', address: 'Тихая 2' };
const empty = initialShopOrderInfo;
const chosen: ShopOrderInfo = { ...empty, address, delivery: pickup, payment, target };
const nothingChosen = { delivery: null, payment: null, target: null };

/**
 * Fills the cache with the lists of offers, so that `readStoredDraft` finds them there. The
 * payment id is the string '5' while the draft has the number 5, which also covers the comparison
 * of ids as text.
 */
function restore({ paymentId = '5', pointId = 'point-1' } = {}) {
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: Infinity, gcTime: Infinity } } });
  client.setQueryData(['shop', 'Казань', 'payment-methods'], [{ id: paymentId }]);
  client.setQueryData(['shop', 'Казань', 'pickup-points'], [{ id: pointId }]);
  return readStoredDraft(client);
}

beforeEach(() => {
  storage.general.clearAll();
  storeDraftChange(empty, chosen);
});

it.each<[string, Partial<ShopOrderInfo>, Partial<ShopOrderInfo>]>([
  ['a new address clears the choices', { address: elsewhere }, nothingChosen],
  [
    'a new address keeps a choice made in the same call',
    { address: elsewhere, delivery: courier },
    { payment: null, target: null },
  ],
  ['a detail clears nothing', { address: { ...address, detail } }, {}],
  ['a courier keeps his address', { delivery: courier, target: { address: address.full } }, {}],
])('%s, in the draft and in the storage', async (_, change, cleared) => {
  // Later spreads win: first the edit, then the fields it must clear.
  const expected = { ...chosen, ...change, ...cleared };
  expect(storeDraftChange(chosen, { ...chosen, ...change })).toEqual(expected);
  // Reading back must give the same draft as the call returned. `empty` adds the recipient and
  // bonuses, which are not stored.
  expect({ ...empty, ...(await restore()) }).toEqual(expected);
});

it('does not restore a payment method or pickup point that the shop no longer offers', async () => {
  expect(await restore({ paymentId: '6', pointId: 'point-2' })).toEqual({
    ...nothingChosen,
    address,
    delivery: pickup,
  });
});

// Covers broken JSON, a number, an array, and a record whose `full` is not a string.
it.each(['{"city', '17', '[]', '{"city":"Казань","full":{}}'])(
  'ignores the malformed stored address %s',
  async (text) => {
    storage.general.set(GeneralStorageKeysEnum.SHOP_DELIVERY_ADDRESS, text);
    expect((await restore()).address).toBeNull();
  },
);

// The second column is the edit made during the restore, the third the stored choices that must
// not come back with it. A new courier, for example, drops the stored pickup point.
it.each<[string, Partial<ShopOrderInfo>, Partial<ShopOrderInfo>]>([
  ['nothing', {}, {}],
  ['the points', { bonuses: 10 }, {}],
  ['the address', { address: elsewhere }, nothingChosen],
  ['the delivery', { delivery: courier }, { target: null }],
])('a restore that ends after an edit of %s keeps the edit', (_, edit, dropped) => {
  expect(keepRecentEdits(empty, { ...empty, ...edit }, chosen)).toEqual({ ...chosen, ...edit, ...dropped });
});
