import { DefaultApi } from '@/api/garage/DefaultApi';

import { brandCodes, isBrandWord } from '../../../data/brands';
import { findDealerClient } from '../../dealerCars';
import { handlersFor, type RestCall } from '../../handler';

const listActions = ({ world }: RestCall, pointId: number | undefined) =>
  world.marketingActions
    .filter(({ dealerPointId }) => dealerPointId === pointId)
    .map(({ dealerPointId: _, ...action }) => action);

export const handlers = handlersFor(DefaultApi, {
  v1DealerGetListGet: ({ world, query }) => {
    const word = query.get('brand');
    const brandId = brandCodes[isBrandWord(word) ? word : 'arvel'];
    return world.dealers
      .filter(({ brandIds }) => brandIds.includes(brandId))
      .map((dealer) => ({
        DealerPointId: dealer.pointId,
        DealerId: dealer.pointId,
        DealerCode: `D${dealer.pointId}`,
        Descr: dealer.name,
        City: world.cities.find(({ id }) => id === dealer.cityId)?.name,
        Address: dealer.address,
        BrandId: brandId,
        MapCoord1: dealer.latitude,
        MapCoord2: dealer.longitude,
        WorktimeNotes: `Ежедневно ${dealer.workingHours}`,
        CSI_last_30_days: 4.8,
        SSI_last_30_days: 4.6,
        DealerContactList: [
          { GroupId: 2, Info: dealer.phone },
          { GroupId: 3, Info: `point${dealer.pointId}@example.com` },
          { GroupId: 4, Info: `https://point${dealer.pointId}.example` },
        ],
      }));
  },

  v1DealerChangeDealerPut: ({ world, user, query }) => {
    const client = findDealerClient(world, user);
    const dealer = world.dealers.find(({ pointId }) => String(pointId) === query.get('dealerpointId'));
    if (!client || !dealer) return { ErrorInfo: 'Не удалось сменить дилера' };
    world.personalDealers[client.id] = dealer.pointId;
    return { UserInfo: `Ваш дилер: ${dealer.name}` };
  },

  v1DealerGetMarketingActionsGet: (call) => {
    const client = findDealerClient(call.world, call.user);
    return listActions(call, client && call.world.personalDealers[client.id]);
  },
  v1DealerGetMarketingActionsHMACGet: (call) => listActions(call, Number(call.query.get('dealerpointId'))),
});
