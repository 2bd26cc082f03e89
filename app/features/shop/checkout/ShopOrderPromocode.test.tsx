import { act, renderHook } from '@testing-library/react-native';
import { AxiosError } from 'axios';

import { ShopOrdersInfoApi } from '@/services/backend/registry/shop';
import { wait } from '@/services/utils/wait';

import { useOrderPromo } from './ShopOrderPromocode';

jest.mock('../cart/useCart', () => ({ useCart: () => ({ items: { 1: { id: '1' } } }) }));
jest.mock('@/services/backend/registry/shop', () => ({
  ShopOrdersInfoApi: { shopOrderInfoControllerCheckPromoCode: jest.fn() },
}));

it('checks the promo code again for another phone, without a discount until the response', async () => {
  const check = ShopOrdersInfoApi.shopOrderInfoControllerCheckPromoCode as jest.Mock;
  check.mockImplementation(async (phone: string) => {
    if (phone !== '79000000001') throw new Error('Not for this phone');
    return { data: { coupon: 'FRIEND', discountValue: 10 } };
  });
  const { result, rerender } = await renderHook(useOrderPromo, { initialProps: '+7 900 000-00-01' });
  await act(async () => result.current.fieldProps.onChange('friend'));
  await act(() => wait(600));
  expect(result.current.promo?.coupon).toBe('FRIEND');

  // A second check without a response keeps the discount.
  check.mockRejectedValueOnce(new AxiosError('Network Error'));
  await act(async () => result.current.fieldProps.onChange('friend'));
  await act(() => wait(600));
  expect(result.current.promo?.coupon).toBe('FRIEND');

  await rerender('+7 900 000-00-02');
  expect(result.current.promo).toBeNull();
  await act(() => wait(600));
  expect(result.current.promo).toBeNull();
  expect(check.mock.calls).toEqual([
    ['79000000001', 'friend'],
    ['79000000001', 'friend'],
    ['79000000002', 'friend'],
  ]);
});
