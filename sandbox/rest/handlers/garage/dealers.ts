/*
 * Lists the dealers of a brand, saves a client's choice of dealer and returns marketing actions.
 * The choice is kept in `world.personalDealers` under the client's id. One request for actions
 * reads the dealer from there, the other takes it from the query, and both end in `listActions`.
 */
import { DefaultApi } from '@/api/garage/DefaultApi';

import { type Dealer, findCity } from '../../../data/dealers';
import { findDealerClient } from '../../dealerCars';
import { readBrand } from '../../dealerSystem';
import { handlersFor, type RestCall } from '../../routing/handler';

const CALCULATOR_MODE = '2';
const DAY_NAMES = ['пн', 'вт', 'ср', 'чт', 'пт', 'сб', 'вс'];

/**
 * Days off are indexes into `DAY_NAMES` with Monday as 0, so `[5, 6]` gives `выходной: сб, вс`.
 */
const describeHours = ({ workingHours, daysOff }: Dealer) =>
  daysOff.length > 0
    ? `${workingHours}, выходной: ${daysOff.map((day) => DAY_NAMES[day]).join(', ')}`
    : `Ежедневно ${workingHours}`;

/**
 * An undefined `pointId` matches only actions whose own `dealerPointId` is undefined. That field
 * is removed from the result.
 */
const listActions = ({ world }: RestCall, pointId: number | undefined) =>
  world.marketingActions
    .filter(({ dealerPointId }) => dealerPointId === pointId)
    .map(({ dealerPointId: _, ...action }) => action);

export const handlers = handlersFor(DefaultApi, {
  v1DealerGetListGet: ({ world, query }) => {
    const brandId = readBrand(query);
    // Only mode 2 drops the dealers outside the calculator. `BrandId` repeats the requested brand,
    // as a dealer can have several, and a dealer that is off the map gets no coordinate fields.
    return world.dealers
      .filter(({ brandIds }) => brandIds.includes(brandId))
      .filter(({ isInCalculator }) => isInCalculator || query.get('mode') !== CALCULATOR_MODE)
      .map((dealer) => ({
        DealerPointId: dealer.pointId,
        DealerId: dealer.pointId,
        DealerCode: `D${dealer.pointId}`,
        Descr: dealer.name,
        City: findCity(dealer.cityId).name,
        Address: dealer.address,
        BrandId: brandId,
        ...(!dealer.isOffMap && { MapCoord1: dealer.latitude, MapCoord2: dealer.longitude }),
        WorktimeNotes: describeHours(dealer),
        CSI_last_30_days: dealer.ratings[0],
        SSI_last_30_days: dealer.ratings[1],
        DealerContactList: [
          { GroupId: 2, Info: dealer.phone },
          { GroupId: 3, Info: `point${dealer.pointId}@example.com` },
          { GroupId: 4, Info: `https://point${dealer.pointId}.example` },
        ],
      }));
  },

  v1DealerChangeDealerPut: ({ world, user, query }) => {
    const client = findDealerClient(world, user);
    // Ids are compared as text, so a missing parameter, which is null, finds no dealer.
    const dealer = world.dealers.find(({ pointId }) => String(pointId) === query.get('dealerpointId'));
    if (!client || !dealer) return { ErrorInfo: 'Не удалось сменить дилера' };
    world.personalDealers[client.id] = dealer.pointId;
    return { UserInfo: `Ваш дилер: ${dealer.name}` };
  },

  v1DealerGetMarketingActionsGet: (call) => {
    const client = findDealerClient(call.world, call.user);
    return listActions(call, client && call.world.personalDealers[client.id]);
  },
  // Text that isn't a number becomes NaN, which equals no id, and the list is empty.
  v1DealerGetMarketingActionsHMACGet: (call) => listActions(call, Number(call.query.get('dealerpointId'))),
});
