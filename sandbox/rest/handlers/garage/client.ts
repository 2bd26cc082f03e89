import { DefaultApi } from '@/api/garage/DefaultApi';

import { findColor } from '../../../data/carModels';
import { landscape } from '../../../pictures/pictures';
import { describeCar, findDealerCars, findDealerClient } from '../../dealerCars';
import { handlersFor } from '../../handler';

/** The dealer system answers everybody; who is no client of it simply has nothing there. */
export const handlers = handlersFor(DefaultApi, {
  v1ClientInfoGet: ({ world, user }) => {
    const client = findDealerClient(world, user);
    if (!client) return {};
    const dealer = world.personalDealers[client.id];
    return { ClientId: client.id, Login: client.login, PersonalDealerPointId: dealer ?? null };
  },

  v1CarsGet: ({ world, user }) =>
    findDealerCars(world, user).map((car) => ({
      CarId: car.dealer.carId,
      VinNumber: car.vin,
      BrandId: car.brandId,
      IsOwner: true,
      CarDescr: describeCar(car),
      CarImage: landscape(`car-${findColor(car.colorId).hex.slice(1)}`).fullUrlOriginal,
    })),
  v1CarsPut: ({ world, user, query }) => {
    const car = findDealerCars(world, user).find(({ dealer }) => String(dealer.carId) === query.get('cid'));
    if (!car) return { ErrorInfo: 'Автомобиль не найден' };
    car.plate = query.get('licPlate') ?? car.plate;
    return { UserInfo: 'Номер автомобиля изменён' };
  },

  // Nothing reads the visits back; the list of requests shows them.
  v1TrackClientAccessPut: () => undefined,
});
