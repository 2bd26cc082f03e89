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
  ['a courier whose cost is not known', courier, undefined, { address: home.full }],
  ['another method to a point', toLocker, 150, { address: home.full }],
  ['another method to a point, without a cost', toLocker, undefined, null],
])('%s takes the place of the method and its point', (_, method, price, target) => {
  expect(withMethod(draft, method, price)).toEqual({ ...draft, delivery: { ...method, price }, target });
});

test('the chosen method keeps its point, also where its id comes as a text', () => {
  expect(withMethod(draft, { ...toPoint, id: '10' }, 999)).toBe(draft);
});

test('only another address loses the detail', () => {
  expect(withAddress(draft, home)).toBe(draft);
  expect(withAddress(draft, { ...home, full: 'elsewhere' }).address?.detail).toBeNull();
});

test.each([
  [{ entrance: '2', floor: '5', flat: '17' }, 'Entrance 2, Floor 5, Flat 17'],
  [{ entrance: '  ', floor: '5', flat: '' }, 'Floor 5'],
  [{ entrance: '', floor: '', flat: '' }, ''],
])('the detail %j reads "%s"', (parts, full) => {
  const labels = { entrance: 'Entrance', floor: 'Floor', flat: 'Flat' };
  expect(withAddressDetail(draft, parts, labels).address).toEqual({ ...home, detail: { ...parts, full } });
  expect(withAddressDetail(initialShopOrderInfo, parts, labels).address).toBeNull();
});
