import type { ZeltoReply } from '@/api/telematics/zeltoAccountRecords';
import { ZeltoTelematicsAccountApi } from '@/api/telematics/ZeltoTelematicsAccountApi';
import { ZeltoTelematicsVehicleApi } from '@/api/telematics/ZeltoTelematicsVehicleApi';

import { randomToken } from '../../../control/secrets';
import type { Car } from '../../../data/cars';
import { isoFromNow } from '../../../data/dates';
import { ownerPermissions } from '../../../data/zelto';
import { describeCar } from '../../dealerCars';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, type RestCall } from '../../handler';

const SUCCESS = '000000';
const NOT_BOUND = 'A00003';
const TOKEN_LIFE_DAYS = 180;

const succeed = <Body>(body: Body): ZeltoReply<Body> => ({ code: SUCCESS, body });

function findVehicles({ world, requireUser }: RestCall): Car[] {
  const { id } = requireUser();
  return world.cars.filter(({ ownerId, telematics }) => ownerId === id && telematics?.system === 'zelto');
}

/** Whoever has a car on the platform has an account there. */
const findAccountId = (call: RestCall) =>
  findVehicles(call).length > 0 ? `t-${call.requireUser().id.slice(-4)}` : null;

const canConnect = (car?: Car) => car?.connectableTo === 'zelto' || car?.telematics?.system === 'zelto';

export const handlers = {
  ...handlersFor(ZeltoTelematicsAccountApi, {
    zeltoAccountControllerGetInfoTelematicsUser: (call) => ({ tUserId: findAccountId(call) }),
    zeltoAccountControllerGetUserToken: (call) =>
      findAccountId(call)
        ? succeed({ userToken: randomToken(), expireDate: isoFromNow(TOKEN_LIFE_DAYS) })
        : { code: NOT_BOUND },
    // Empty until there is something to save it with.
    zeltoAccountControllerGetConfigTelematicsUser: () => ({}),
  }),

  ...handlersFor(ZeltoTelematicsVehicleApi, {
    zeltoVehicleControllerGetVehicles: (call) =>
      succeed(
        findVehicles(call).map((car) => ({
          vin: car.vin,
          fullName: describeCar(car),
          authorizeType: 0,
          engineNumber: `E${car.vin.slice(-7)}`,
          powerType: 2,
          skylightType: 1,
          airConditionerType: 1,
          passwordType: 0,
          vehicleType: 1,
          isHaveLoAndHi: 1,
          loValue: 17.5,
          hiValue: 32.5,
          minTemperature: 18,
          maxTemperature: 32,
          temperatureStepLength: 0.5,
          maxAirDuration: 30,
          maxEngineDuration: 30,
        })),
      ),
    zeltoVehicleControllerCheckVins: ({ world, body }) => {
      const { vins = [] } = readRecord<{ vins: string[] }>(body);
      return vins.map((vin) => ({
        vin,
        attributes: canConnect(world.cars.find((car) => car.vin === vin)) ? 1 : 0,
      }));
    },
    zeltoVehicleControllerGetPermissions: (call) =>
      findVehicles(call).some(({ vin }) => vin === call.query.get('vin'))
        ? succeed({ permissionList: ownerPermissions })
        : { code: NOT_BOUND },
  }),
};
