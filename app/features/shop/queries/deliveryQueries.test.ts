import { isOnMap } from '@/features/dealers/points/DealerMapPoint';
import { ShopOrdersInfoApi } from '@/services/backend/registry/shop';

import { getShopPickupPointsQueryOptions } from './deliveryQueries';

jest.mock('@/services/backend/registry/shop', () => ({
  ShopOrdersInfoApi: { shopOrderInfoControllerGetPickupPointsCdek: jest.fn() },
}));

test.each([null, { latitude: '', longitude: '' }, { latitude: '55,7', longitude: '37,6' }])(
  'a pickup point with the coordinates %j is shown in the list, but not on the map',
  async (coords) => {
    const data = [
      { id: 'invalid', coords },
      { id: 'valid', coords: { latitude: '55.7', longitude: 37.6 } },
    ];
    jest
      .mocked(ShopOrdersInfoApi.shopOrderInfoControllerGetPickupPointsCdek)
      .mockResolvedValue({ data } as never);

    const points = await getShopPickupPointsQueryOptions('Москва').queryFn();

    expect(points.map(({ id }) => id)).toEqual(['invalid', 'valid']);
    expect(points.filter(isOnMap).map(({ point }) => point)).toEqual([{ lat: 55.7, lon: 37.6 }]);
  },
);
