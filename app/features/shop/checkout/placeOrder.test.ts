import { QueryClient } from '@tanstack/react-query';
import { AxiosError } from 'axios';

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { ShopOrderCreateDto } from '@/api/shop/orderRecords';
import { ShopCartApi, ShopOrdersApi } from '@/services/backend/registry/shop';

import { type OrderToPlace, placeOrder } from './placeOrder';

jest.mock('@/services/backend/registry/shop', () => ({
  ShopCartApi: { shopCartControllerGetProduct: jest.fn() },
  ShopOrdersApi: {
    shopOrderControllerCreate: jest.fn(),
    shopOrderControllerFindMany: jest.fn(),
    shopOrderControllerGetPaymentLink: async (id: string) => ({ data: { payload: { link: `pay ${id}` } } }),
  },
}));

const create = ShopOrdersApi.shopOrderControllerCreate as jest.Mock;
const list = ShopOrdersApi.shopOrderControllerFindMany as jest.Mock;
const cart = ShopCartApi.shopCartControllerGetProduct as jest.Mock;
const line = { id: '1', count: 1, price: 990 } as ShopCartProductResponse;
const order: OrderToPlace = { body: {} as ShopOrderCreateDto, lines: [line], total: 990 };
const noResponse = new AxiosError('Network Error', undefined, undefined, {});
const MINUTE = 60_000;

const place = () => placeOrder(new QueryClient(), order, false).catch((failure: Error) => failure.name);

beforeEach(() => {
  jest.clearAllMocks();
  cart.mockResolvedValue({ data: { products: [line] } });
});

it.each([
  ['no response', noResponse],
  ['a response without a payment page', { data: { type: 'success' } }],
])('finds the new unpaid order with the same total after %s', async (_, response) => {
  const listed = (id: number, age = 0, changes = {}) => ({
    ...{ id, status: 'N', paymentAmount: 990, createdAt: new Date(Date.now() - age).toISOString() },
    ...changes,
  });
  const others = [
    listed(6, 0, { status: 'P' }),
    listed(5, 0, { paymentAmount: 1440 }),
    listed(4, MINUTE),
    // A creation date in the future: the phone's clock is slow.
    listed(3, -MINUTE),
  ];
  const respond = (orders: (typeof others)[number][]) => async () => {
    list.mockResolvedValueOnce({ data: { data: orders } });
    if (response instanceof Error) throw response;
    return response;
  };
  create.mockImplementationOnce(respond(others));
  expect(await place()).toBe('UnconfirmedRequestError');
  create.mockImplementationOnce(async () => respond([...others, listed(2)])());
  expect(await place()).toEqual({ kind: 'placed', id: '2', url: 'pay 2' });
});

it('does not fetch the orders before a request, and sends none if the price has changed', async () => {
  create.mockResolvedValue({ data: { type: 'success', id: 7, value: 'pay 7' } });
  expect(await place()).toEqual({ kind: 'placed', id: '7', url: 'pay 7' });
  cart.mockResolvedValue({ data: { products: [{ ...line, price: 1200 }] } });
  expect(await place()).toEqual({ kind: 'changed' });
  expect([create.mock.calls.length, list.mock.calls.length]).toEqual([1, 0]);
});

it('places an order if the shop lists the same cart in another order', async () => {
  const lines = [line, { ...line, id: '2' }];
  cart.mockResolvedValue({ data: { products: lines.toReversed() } });
  create.mockResolvedValueOnce({ data: { type: 'success', id: 7, value: 'pay 7' } });
  expect(await placeOrder(new QueryClient(), { ...order, lines }, false)).toMatchObject({ kind: 'placed' });
});
