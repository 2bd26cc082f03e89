import { withAddress, withAddressDetail, withMethod } from './deliveryChoices';
import { initialShopOrderInfo, type ShopOrderInfo } from '../draft/shopOrderInfo';

const home = {
  city: 'Москва',
  full: 'г Москва, Малиновая улица, д 7',
  street: 'Малиновая улица',
  house: '7',
};
const toPoint = { id: 10, name: 'To a point', deliveryType: 'pvz' } as const;
const toLocker = { id: 13, name: 'To a locker', deliveryType: 'pvz' } as const;
const courier = { id: 11, name: 'Courier', deliveryType: 'courier' } as const;

const draft: ShopOrderInfo = {
  ...initialShopOrderInfo,
  address: { ...home, detail: { entrance: '', floor: '3', flat: '', full: 'Floor 3' } },
  delivery: { ...toPoint, price: 200 },
  target: { id: 'point-1', address: 'Прудовый переулок, 4' },
};

test.each([
  ['a paid courier', courier, 450, { address: home.full }],
  ['a free courier', courier, 0, { address: home.full }],
  ['a courier with an unknown cost', courier, undefined, { address: home.full }],
  ['another pickup method', toLocker, 150, { address: home.full }],
  ['another pickup method without a cost', toLocker, undefined, null],
])('choosing %s replaces the method and the pickup point', (_, method, price, target) => {
  expect(withMethod(draft, method, price)).toEqual({ ...draft, delivery: { ...method, price }, target });
});

test('choosing the same method again keeps the pickup point, also when the id is a string', () => {
  expect(withMethod(draft, { ...toPoint, id: '10' }, 999)).toBe(draft);
});

test('only a new address clears entrance, floor and flat', () => {
  expect(withAddress(draft, home)).toBe(draft);
  expect(withAddress(draft, { ...home, full: 'elsewhere' }).address?.detail).toBeNull();
});

test.each([
  [{ entrance: '2', floor: '5', flat: '17' }, 'Entrance 2, Floor 5, Flat 17'],
  [{ entrance: '  ', floor: '5', flat: '' }, 'Floor 5'],
  [{ entrance: '', floor: '', flat: '' }, ''],
])('the address detail %j is shown as "%s"', (parts, full) => {
  const labels = { entrance: 'Entrance', floor: 'Floor', flat: 'Flat' };
  expect(withAddressDetail(draft, parts, labels).address).toEqual({ ...home, detail: { ...parts, full } });
  expect(withAddressDetail(initialShopOrderInfo, parts, labels).address).toBeNull();
});
