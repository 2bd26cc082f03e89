/*
 * Pins how route parameters and product fields become analytics records, including undefined,
 * null, zero and function values.
 */
import { getEcomProductDto, getEcomScreen } from './ecomRecords';

// In the second row both parameters are dropped, so no payload is left. `toEqual` treats an
// undefined key like a missing one.
it.each([
  [undefined, undefined],
  [{ title: undefined, onDone: () => undefined }, undefined],
  [
    { id: 7, isOn: false, title: 'Mugs', filters: { name: 'a' }, none: null },
    { id: '7', isOn: 'false', title: 'Mugs', filters: '{"name":"a"}', none: 'null' },
  ],
])('converts the parameters %j to strings', (params, payload) => {
  expect(getEcomScreen({ name: 'List', params })).toEqual({ name: 'List', payload });
});

it('reports a price of 0, but omits a missing old price', () => {
  // The extra payload's `id` of 'other' must lose to the product's own id.
  const gift = { id: '7', name: 'Gift', price: 0, quantity: 2, bonusesPercent: 0, type: 'product' } as const;
  expect(getEcomProductDto(gift, { id: 'other', from: 'strip' })).toEqual({
    name: 'Gift',
    sku: '',
    actualPrice: { amount: { amount: 0, unit: 'RUB' } },
    payload: { from: 'strip', id: '7', bonusesPercent: '0', quantity: '2' },
  });
});
