import { QueryClient } from '@tanstack/react-query';
import { AxiosError, type AxiosResponse } from 'axios';

import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import type { ShopOrderCreateDto } from '@/api/shop/orderRecords';
import { ShopCartApi, ShopOrdersApi } from '@/services/backend/registry/shop';
import { LostAnswerError } from '@/services/errors/LostAnswerError';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { OrderSender, type OrderToPlace } from './OrderSender';

jest.mock('@/services/backend/registry/shop', () => ({
  ShopCartApi: { shopCartControllerGetProduct: jest.fn() },
  ShopOrdersApi: {
    shopOrderControllerCreate: jest.fn(),
    shopOrderControllerFindMany: jest.fn(),
    shopOrderControllerGetOrder: jest.fn(),
    shopOrderControllerGetPaymentLink: jest.fn(async (id: string) => ({
      data: { payload: { link: `pay ${id}` } },
    })),
  },
}));

const create = ShopOrdersApi.shopOrderControllerCreate as jest.Mock;
const cart = ShopCartApi.shopCartControllerGetProduct as jest.Mock;
const line = { id: '1', count: 1, price: 990 } as ShopCartProductResponse;
const order: OrderToPlace = { body: {} as ShopOrderCreateDto, lines: [line], total: 990 };
const lost = new AxiosError('Network Error');
const answerWith = (status: number) =>
  new AxiosError('Refused', undefined, undefined, undefined, { status } as AxiosResponse);
const confirm = jest.fn();

interface Order {
  id: number;
  status: string;
  items: { id: string; quantity: number }[];
}
const standing = (id: number, changes: Partial<Order> = {}): Order => ({
  id,
  status: 'N',
  items: [{ id: '1', quantity: 1 }],
  ...changes,
});

let orders: Order[];
let sender: OrderSender;
const place = (isOwner = true, wanted = order) =>
  sender.place(wanted, isOwner).catch((failure: Error) => failure.message);
const IN_DOUBT = new LostAnswerError(lost, true).message;

beforeEach(() => {
  jest.clearAllMocks();
  storage.general.clearAll();
  orders = [standing(1)];
  sender = new OrderSender(new QueryClient(), confirm);
  cart.mockResolvedValue({ data: { products: [line] } });
  (ShopOrdersApi.shopOrderControllerFindMany as jest.Mock).mockImplementation(async () => ({
    data: { data: [...orders] },
  }));
  (ShopOrdersApi.shopOrderControllerGetOrder as jest.Mock).mockImplementation(async (wanted: string) => ({
    data: orders.find(({ id }) => String(id) === wanted),
  }));
});

it.each([
  ['a lost answer', lost],
  ["a gateway's failure", answerWith(504)],
  ['an odd answer', undefined],
])('finds the order that stands after %s', async (_, failure) => {
  create.mockImplementationOnce(async () => {
    orders.unshift(standing(2));
    if (failure) throw failure;
    return { data: { type: 'success' } };
  });
  expect(await place()).toMatchObject({ kind: 'placed', order: { total: 990 }, id: '2', url: 'pay 2' });
});

it('looks for a lost order before it sends another, however late that has arrived', async () => {
  create.mockRejectedValueOnce(lost);
  expect(await place()).toBe('Network Error');
  // Refusals in between, also of other goods, tell nothing of it.
  const otherLines = [{ ...line, id: '2' }];
  cart.mockResolvedValueOnce({ data: { products: otherLines } });
  create.mockRejectedValueOnce(answerWith(400));
  expect(await place(true, { ...order, lines: otherLines })).toBe('Refused');
  create.mockResolvedValueOnce({ data: { type: 'bonus-error' } });
  expect(await place()).toMatchObject({ kind: 'bonus-error' });
  // From another device, or done with by the buyer.
  const others = [{ items: [{ id: '1', quantity: 3 }] }, { status: 'P' }, { status: 'W' }];
  orders.unshift(...others.map((other, index) => standing(3 + index, other)), standing(2));
  // The app has been started anew since.
  sender = new OrderSender(new QueryClient(), confirm);
  const larger = { ...order, total: 1980 };
  // What is told, and taken out of the cart, is the order that stands.
  expect(await place(true, larger)).toMatchObject({ order: { total: 990 }, id: '2', isEarlier: true });
  expect(create).toHaveBeenCalledTimes(3);
});

it('finds two different orders that were lost one after the other, and have arrived late', async () => {
  const otherLines = [{ ...line, id: '2' }];
  const other = { ...order, lines: otherLines, total: 500 };
  create.mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
  expect(await place()).toBe('Network Error');
  cart.mockResolvedValue({ data: { products: otherLines } });
  expect(await place(true, other)).toBe('Network Error');
  orders.unshift(standing(3, { items: [{ id: '2', quantity: 1 }] }), standing(2));
  expect(await place(true, other)).toMatchObject({ order: { total: 500 }, id: '3', isEarlier: true });
  expect(await place(true, other)).toMatchObject({ order: { total: 990 }, id: '2', isEarlier: true });
  create.mockResolvedValueOnce({ data: { type: 'success', id: 4, value: 'pay 4' } });
  expect(await place(true, other)).toMatchObject({ id: '4', isEarlier: false });
});

it.each(['{"before":["1"', 'null', '{"before":[],"asked":{}}'])(
  'orders in spite of the damaged note %s of an earlier request, and takes no other order for the new one',
  async (note) => {
    storage.general.set(`${GeneralStorageKeysEnum.IN_DOUBT}_order`, note);
    create.mockRejectedValueOnce(lost);
    expect(await place()).toBe('Network Error');
    create.mockResolvedValueOnce({ data: { type: 'success', id: 2, value: 'pay 2' } });
    expect(await place()).toMatchObject({ kind: 'placed', id: '2', isEarlier: false });
  },
);

it('sends nothing while it cannot look for a lost order', async () => {
  const list = ShopOrdersApi.shopOrderControllerFindMany as jest.Mock;
  create.mockImplementationOnce(async () => {
    list.mockRejectedValue(lost);
    throw lost;
  });
  for (let press = 0; press < 2; press++) expect(await place()).toBe(IN_DOUBT);
  expect(create).toHaveBeenCalledTimes(1);
});

it('asks a guest before a second order, and nobody after a plain refusal', async () => {
  create.mockRejectedValueOnce(answerWith(400)).mockRejectedValueOnce(lost);
  expect(await place(false)).toBe('Refused');
  expect(await place(false)).toBe(IN_DOUBT);
  expect(confirm).not.toHaveBeenCalled();
  sender = new OrderSender(new QueryClient(), confirm);
  confirm.mockResolvedValueOnce(false);
  expect(await place(false)).toEqual({ kind: 'stopped' });
  expect(create).toHaveBeenCalledTimes(2);
});
