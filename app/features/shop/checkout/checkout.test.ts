import { getOrderRequest, validateDraft, withoutPersonalFields } from './orderRequest';
import { getOrderSums } from './orderSums';
import type { ShopOrderInfo } from '../draft/shopOrderInfo';

const line = (id: string, price: number, count = 1, bonusesPercent = 0) => ({
  id,
  price,
  count,
  product: { bonusesPercent },
});
const promo = (discountValue: number, discountProducts?: number[]) => ({
  coupon: 'CODE',
  discountValue,
  discountProducts,
});

it.each([
  [
    'of goods below the minimum price has no discount',
    [line('1', 100, 1, 50)],
    promo(50),
    { total: 400, discount: 0, bonusCap: 0 },
  ],
  [
    'of the goods is at least 100 roubles',
    [line('1', 150, 1, 90)],
    promo(50),
    { total: 400, gross: 450, bonusCap: 50 },
  ],
  [
    'is reduced only for the products of the promo code',
    [line('1', 1000, 2), line('2', 500)],
    promo(10, [1, 3]),
    { total: 2600 },
  ],
  [
    'is reduced for all products if the promo code lists none',
    [line('1', 1000, 2), line('2', 500)],
    promo(10, []),
    { total: 2550 },
  ],
  ['is not rounded', [line('1', 999)], promo(15), { discount: 149.85 }],
  ['of points has no rounding error', [line('1', 2900, 1, 1), line('2', 5700, 1, 1)], null, { bonusCap: 86 }],
])('the sum %s', (_, lines, code, sums) => {
  expect(getOrderSums(lines, code, 300)).toMatchObject(sums);
});

const courier = { id: 11, name: 'Courier', deliveryType: 'courier', price: 999 } as const;
const toPoint = { id: 10, name: 'Point', deliveryType: 'pvz' } as const;
const point = { id: 'point-1', address: 'Point street 1' };
const recipient = {
  lastName: 'Last',
  firstName: 'First',
  patronymic: 'Middle',
  phone: '+79000000001',
  email: '',
  contactWay: 'phone',
  isAutoLoaded: false,
} as const;
const draft: ShopOrderInfo = {
  recipient,
  address: {
    city: 'City',
    full: 'Home street 7',
    street: 'Home street',
    house: '7',
    detail: { entrance: '', floor: '5', flat: '', full: 'Floor 5' },
  },
  delivery: courier,
  target: null,
  payment: { id: 8, name: 'Card' },
  bonuses: 500,
};

function order(changes: Partial<ShopOrderInfo>, type: 'product' | 'certificate' = 'product') {
  const info = { ...draft, ...changes };
  return getOrderRequest(info, validateDraft(info, [{ type: 'certificate' }, { type }]), {
    deliveryPrice: 450,
  });
}

it.each<[string, Partial<ShopOrderInfo>]>([
  ['a middle name', { recipient: { ...recipient, patronymic: '' } }],
  ['an e-mail for the contact way "email"', { recipient: { ...recipient, contactWay: 'email' } }],
  ['a pickup point', { delivery: toPoint, target: { address: 'Home street 7' } }],
  ['a delivery', { delivery: null }],
  ['a payment method', { payment: null }],
  ['an address', { address: null }],
])('creates no order without %s', (_, changes) => {
  expect(order(changes)).toBeUndefined();
});

it('sends a courier order with the address and the calculated price, and without bonus points', () => {
  expect(order({})).toMatchObject({
    bonuses: 0,
    delivery: { id: 11, price: 450 },
    deliveryPoint: { address: 'Home street 7, floor 5' },
    email: undefined,
  });
});

it('ignores a pickup point that was chosen before the courier', () => {
  expect(order({ target: point })?.deliveryPoint).toEqual({ address: 'Home street 7, floor 5' });
});

it('sends a pickup order without entrance and floor, and certificates without delivery', () => {
  const pickup = { delivery: toPoint, target: point };
  expect(order(pickup)?.deliveryPoint).toEqual(point);
  const certificates = order(pickup, 'certificate');
  expect([certificates?.delivery, certificates?.deliveryPoint]).toEqual([undefined, { address: '' }]);
});

it('removes personal data from the order for logs', () => {
  const body = order({ recipient: { ...recipient, email: 'me@example.com' } })!;
  expect(JSON.stringify(withoutPersonalFields(body))).not.toMatch(/Last|First|Middle|7900|me@|Home street/);
});
