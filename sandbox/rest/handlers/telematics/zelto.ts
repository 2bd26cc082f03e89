/*
 * Simulates the zelto account and vehicle services: activating a car, issuing tokens, managing
 * access codes and settings, and unbinding. State lives partly in world.zelto and partly in the
 * simulated cars, and the functions of the car platform connect the two. Most handlers check the
 * user's account or car first, then answer through succeed or refuseWith with a ZeltoCode. A
 * correct access code yields a task for the user, which can be looked up later while it is live.
 */
import { CheckVinZeltoBodyAttributesEnum, VehicleBodyAuthorizeTypeEnum } from '@/api/telematics/enumerations';
import type {
  CreateAccountDto,
  CustomerConfigDto,
  UnbindVehicleDto,
} from '@/api/telematics/zeltoAccountRecords';
import { ZeltoTelematicsAccountApi } from '@/api/telematics/ZeltoTelematicsAccountApi';
import { ZeltoTelematicsVehicleApi } from '@/api/telematics/ZeltoTelematicsVehicleApi';
import type { ZAVEventRecord } from '@/api/telematics/zeltoVehicleRecords';

import { normalizePhone } from '../../../auth/phone';
import {
  bindCar,
  findAccountId,
  findBoundCars,
  findCar,
  findLiveTask,
  findSharedAccess,
  isAccessCode,
  issueTask,
  issueToken,
  listPermissions,
  unbindCar,
  ZeltoCode,
} from '../../../car/platform';
import type { SimulatedCar } from '../../../car/SimulatedCar';
import type { Car } from '../../../data/cars';
import { isoFromNow } from '../../../data/dates';
import { refuse } from '../../../Refusal';
import { findDealerCars } from '../../dealerCars';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, type RestCall } from '../../routing/handler';
import { refuseWith, requireBoundCar, requireOwnCar, succeed } from '../../zeltoReplies';

const TOKEN_LIFE_DAYS = 180;

const { Connected, NonConnected, Unknown } = CheckVinZeltoBodyAttributesEnum;

/** Returns the car if the body contains its correct access code. */
function requireAccessCode(call: RestCall, requireCar = requireBoundCar): SimulatedCar {
  // The car is resolved before the code is compared, so a car unavailable to the user is reported
  // as such and not as a wrong code. Callers can pass a stricter check than requireBoundCar.
  const { vin, password } = readRecord<UnbindVehicleDto>(call.body);
  const car = requireCar(call, vin);
  return password === car.accessCode ? car : refuseWith(ZeltoCode.WrongAccessCode);
}

function getAttributes(car: Car | undefined) {
  if (!car) return Unknown;
  // Connected covers cars that can be connected as well as those that already are, which lets a
  // repeated activation pass the equipment check.
  return car.connectableTo === 'zelto' || car.telematics?.system === 'zelto' ? Connected : NonConnected;
}

/**
 * Checks run from the car to its owner, its equipment, the code and the phone, and the first
 * failure decides the reply. Nothing is changed before all of them pass.
 */
function activate({ world, body, requireUser }: RestCall) {
  const user = requireUser();
  const { vin, phone = '', password, isPrimary } = readRecord<CreateAccountDto>(body);
  const car = findCar(world, vin) ?? refuseWith(ZeltoCode.UnknownCar);
  // A car with an owner can be activated by that owner alone. One without an owner must be among
  // the dealer cars found for the user.
  const isOwn = car.ownerId
    ? car.ownerId === user.id
    : findDealerCars(world, user).some((own) => own === car);
  if (!isOwn) refuseWith(ZeltoCode.NotOwner);
  if (getAttributes(car) !== Connected) refuseWith(ZeltoCode.NoEquipment);
  if (!isAccessCode(password)) refuseWith(ZeltoCode.IllegalAccessCode);
  if (normalizePhone(phone).replace(/\D/g, '').length !== 11) refuseWith(ZeltoCode.BadParameters);

  // Activating a car twice is allowed for its owner: the response to the first request may not have arrived.
  bindCar(world, car, user.id, password);
  if (isPrimary) {
    // A single pass sets the flag on this car and clears it on the user's others, so no two of
    // them stay primary. Without isPrimary the existing flags remain.
    for (const own of world.cars.filter(({ ownerId }) => ownerId === user.id)) own.isPrimary = own === car;
  }
  return succeed({ tUserId: findAccountId(world, user.id) });
}

export const handlers = {
  ...handlersFor(ZeltoTelematicsAccountApi, {
    zeltoAccountControllerActivate: activate,
    zeltoAccountControllerGetInfoTelematicsUser: ({ world, requireUser }) => ({
      tUserId: findAccountId(world, requireUser().id),
    }),
    // The language is not stored: the handler only confirms that the user has an account.
    zeltoAccountControllerChangeLanguage: ({ world, requireUser }) =>
      findAccountId(world, requireUser().id) ? succeed() : refuseWith(ZeltoCode.NotBound),
    zeltoAccountControllerGetUserToken: ({ world, requireUser }) => {
      const { id } = requireUser();
      if (!findAccountId(world, id)) refuseWith(ZeltoCode.NotBound);
      return succeed({ userToken: issueToken(world, id), expireDate: isoFromNow(TOKEN_LIFE_DAYS) });
    },
    zeltoAccountControllerChangePassword: (call) => {
      const { vin, password } = readRecord<UnbindVehicleDto>(call.body);
      const car = requireOwnCar(call, vin);
      // An illegal code is refused before the assignment, so the old one stays valid.
      car.accessCode = isAccessCode(password) ? password : refuseWith(ZeltoCode.IllegalAccessCode);
      // Tasks were issued against the old code, so changing it discards them for all users of the
      // car.
      car.tasks = {};
      return succeed();
    },
    zeltoAccountControllerGetConfigTelematicsUser: ({ world, requireUser }) =>
      world.zelto.configs[requireUser().id] ?? {},
    zeltoAccountControllerCreateOrUpdCustomerConfig: ({ world, body, requireUser }) => {
      const { quickAccess, additionalInfo, autorunDuration } = readRecord<CustomerConfigDto>(body);
      if (!Array.isArray(quickAccess) || !Array.isArray(additionalInfo))
        return refuse(400, 'bad_request', 'Both lists are expected.');
      // The whole configuration is replaced, so an omitted autorunDuration does not keep its
      // former value.
      world.zelto.configs[requireUser().id] = { quickAccess, additionalInfo, autorunDuration };
    },
  }),

  ...handlersFor(ZeltoTelematicsVehicleApi, {
    zeltoVehicleControllerGetVehicles: ({ world, requireUser }) => {
      const { id } = requireUser();
      // Overrides the authorizeType of cars the user reaches through shared access. For other cars
      // the spread adds nothing.
      const asShared = { authorizeType: VehicleBodyAuthorizeTypeEnum.RemoteAuthorization };
      return succeed(
        findBoundCars(world, id).map((car) => ({
          ...car.vehicle,
          ...(findSharedAccess(car, id) && asShared),
        })),
      );
    },
    zeltoVehicleControllerCheckVin: ({ world, query }) =>
      succeed({ attributes: getAttributes(findCar(world, query.get('vin'))) }),
    // Unlike the check of a single VIN, this returns a plain list without the succeed wrapper. An
    // unknown VIN is marked Unknown and does not stop the rest.
    zeltoVehicleControllerCheckVins: ({ world, body }) => {
      const { vins = [] } = readRecord<{ vins: string[] }>(body);
      return vins.map((vin) => ({ vin, attributes: getAttributes(findCar(world, vin)) }));
    },
    zeltoVehicleControllerGetPermissions: (call) =>
      succeed({
        permissionList: listPermissions(requireBoundCar(call, call.query.get('vin')), call.requireUser().id),
      }),
    // The access code is checked before the task is issued, so a wrong code creates none.
    zeltoVehicleControllerCheckPassword: (call) =>
      succeed({ taskId: issueTask(requireAccessCode(call), call.requireUser().id) }),
    // Null means that the user has no live task for this car, which is not an error.
    zeltoVehicleControllerGetTask: (call) => ({
      taskId: findLiveTask(requireBoundCar(call, call.query.get('vin')), call.requireUser().id)?.id ?? null,
    }),
    zeltoVehicleControllerUnbindVehicle: (call) => {
      // Unbinding demands the owner's car and its access code, so a user with shared access cannot
      // do it. The check returns the simulated car, and its VIN leads back to the record that
      // unbindCar takes.
      unbindCar(call.world, findCar(call.world, requireAccessCode(call, requireOwnCar).vehicle.vin)!);
      return succeed();
    },
    zeltoVehicleControllerEventTrackingSend: ({ world, body }) => {
      const { data } = readRecord<{ data: ZAVEventRecord[] }>(body);
      if (!Array.isArray(data)) refuse(400, 'bad_request', 'A list of events is expected.');
      // Events are added to the earlier ones in the order received.
      world.zelto.events.push(...data);
      return succeed();
    },
  }),
};
