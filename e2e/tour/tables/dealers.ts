/*
 * Lists the stops for the dealer map, the dealer pages and their promos. `DealerDetails` accepts
 * two kinds of dealer: one stop reads its record from the sandbox through `readDealer`, the other
 * passes the constant `dealerSystemPoint`.
 */
import type { LSDealerPoint } from '@/api/garage/dealerRecords';
import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { DealersRouteParams } from '@/features/dealers/routeParams';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import type { SandboxAccess, TourTable } from '../stop';

async function readDealer({ request }: SandboxAccess, pointId: number) {
  // The filter returns a list, of which the first entry is used. An empty list gives `undefined`.
  // The type argument is not checked at run time.
  const [dealer] = await request<ExternalDealerResponse[]>(
    `/users/v1/external/dealers?filter[externalId]=${pointId}`,
  );
  return dealer;
}

/**
 * Goes to the screen whole, as the `lsDealer` param, so its fields must keep to the shape of
 * `LSDealerPoint`.
 */
const dealerSystemPoint: LSDealerPoint = {
  DealerPointId: 4207,
  Descr: 'Арвел Кольцо',
  City: 'Москва',
  Address: 'Тихая набережная, 7',
  WorktimeNotes: 'Ежедневно 09:00-21:00',
  CSI_last_30_days: 9.4,
  SSI_last_30_days: 3.9,
  DealerContactList: [
    { GroupId: 2, Info: '89000000207' },
    { GroupId: 3, Info: 'point4207@example.com' },
  ],
};

export const dealersTour: TourTable<DealersRouteParams> = {
  DealersMap: [
    { shows: 'Арвел Центр Север', isOneScreen: true },
    {
      variant: 'card',
      params: { dealerPointId: 4202, isPromos: true },
      shows: 'point4202@example.com',
      isOneScreen: true,
    },
  ],
  DealerDetails: [
    {
      // A function, because the record can be requested only once the sandbox of this stop is
      // available.
      params: async (sandbox) => ({ type: 'infotech', dealer: await readDealer(sandbox, 4201) }),
      shows: 'Мойка в подарок к каждому ТО',
    },
    {
      variant: 'picker',
      params: {
        type: 'ls',
        lsDealer: dealerSystemPoint,
        cost: '18 400 ₽',
        isPicker: true,
        backPickerToScreen: 'CalculatorTO',
      },
      // The stop expects no promos for this dealer and waits for the text that stands in their
      // place.
      shows: ({ myGarage }) => myGarage.emptyDealerPromos,
    },
  ],
  DealerConfirmOnboarding: { shows: 'Арвел Центр Север' },
  GarageDealerInfo: { params: { dealerPointId: 4201 }, shows: 'point4201@example.com' },
  DealerPromo: {
    params: { actionId: '3003', dealerId: '4201', brand: BrandConfigEnum.Arvel },
    shows: 'Мойка в подарок к каждому ТО',
  },
};
