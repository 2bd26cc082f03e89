/*
 * Answers who the dealer's client is and which cars the garage holds, and changes a licence plate.
 * The client and the cars come from the helpers in `dealerCars`, which get the world and the user.
 * Only the plate change writes anything, and it reports failures as `ErrorInfo`.
 */
import { DefaultApi } from '@/api/garage/DefaultApi';

import { findColor, findModel } from '../../../data/carModels';
import { landscape } from '../../../pictures/pictures';
import { describeCar, findDealerCar, findDealerCars, findDealerClient } from '../../dealerCars';
import { handlersFor } from '../../routing/handler';

/** The dealer system responds to everybody. For other users than its clients the lists are empty. */
export const handlers = handlersFor(DefaultApi, {
  v1ClientInfoGet: ({ world, user }) => {
    const client = findDealerClient(world, user);
    if (!client) return {};
    // A client without a chosen dealer gets null, since an undefined field would vanish from the
    // JSON.
    const dealer = world.personalDealers[client.id];
    return { ClientId: client.id, Login: client.login, PersonalDealerPointId: dealer ?? null };
  },

  v1CarsGet: ({ world, user }) =>
    findDealerCars(world, user).map((car) => ({
      CarId: car.dealer.carId,
      VinNumber: car.vin,
      BrandId: car.brandId,
      IsOwner: !car.isOwnedByOther,
      CarDescr: describeCar(car),
      CarImage: landscape(`car-${findColor(car.colorId).hex.slice(1)}-${findModel(car.familyId).silhouette}`)
        .fullUrlOriginal,
    })),
  v1CarsPut: ({ world, user, query }) => {
    const car = findDealerCar(world, user, query.get('cid'));
    if (!car) return { ErrorInfo: 'Автомобиль не найден' };
    const plate = query.get('licPlate')?.toUpperCase() ?? car.plate;
    // Compares objects, not ids: `car` has to be the very element of `world.cars`, or it would
    // clash with its own plate.
    if (world.cars.some((other) => other !== car && other.plate === plate)) {
      return { ErrorInfo: 'Этот номер закреплён за другим автомобилем' };
    }
    car.plate = plate;
    return { UserInfo: 'Номер автомобиля изменён' };
  },

  // Not stored: no operation returns these records. `GET /sandbox/requests` shows them.
  v1TrackClientAccessPut: () => undefined,
});
