/*
 * Lets the owner of a car share it with other users for a period and a set of functions. Adding
 * and updating both go through readTerms, which turns the request into the stored form, while
 * requireAccess finds an existing access by its id. Accesses are kept on the car, and one user may
 * hold several as long as their periods do not overlap. Only function ids are stored; the list
 * with names and states is rebuilt for the reply.
 */
import type { AddVehicleUserDto, UpdatePermissionsDto } from '@/api/telematics/zeltoSharingRecords';
import { ZeltoTelematicsVehicleApi } from '@/api/telematics/ZeltoTelematicsVehicleApi';

import { normalizePhone } from '../../../auth/phone';
import { findOwnCars, openAccount, ZeltoCode } from '../../../car/platform';
import type { SharedAccess, SimulatedCar } from '../../../car/SimulatedCar';
import { shareableFunctions } from '../../../data/telematics/zelto';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, type RestCall } from '../../routing/handler';
import { refuseWith, requireOwnCar, succeed } from '../../zeltoReplies';

/** Validates the period and the functions. `others` are other accesses of the same user to the car. */
function readTerms(body: unknown, others: SharedAccess[]) {
  const { startTime, endTime, authorityList } = readRecord<UpdatePermissionsDto>(body);
  if (
    typeof startTime !== 'number' ||
    typeof endTime !== 'number' ||
    startTime >= endTime ||
    !Array.isArray(authorityList)
  ) {
    return refuseWith(ZeltoCode.BadParameters);
  }
  // Periods that only touch are allowed. Against an access from 100 to 200, a new one from 200 to
  // 300 passes, but 150 to 250 is refused.
  if (others.some((other) => other.startTime < endTime && startTime < other.endTime))
    refuseWith(ZeltoCode.OverlappingAccess);

  // Functions with a truthy chooseType are granted whatever the request says; the others need an
  // entry with a truthy state. Ids outside shareableFunctions are dropped, because the catalogue
  // is what gets filtered.
  const functionIds = shareableFunctions
    .filter(
      ({ id, chooseType }) => chooseType || authorityList.some((entry) => entry.id === id && entry.state),
    )
    .map(({ id }) => id);
  return { startTime, endTime, functionIds };
}

const listAccessesOf = (car: SimulatedCar, userId: string) =>
  car.accesses.filter((access) => access.userId === userId);

function requireAccess({ world, body, requireUser }: RestCall) {
  const { id } = readRecord<UpdatePermissionsDto>(body);
  // Searching only the caller's own cars makes an access to someone else's car look the same as an
  // unknown id.
  for (const car of findOwnCars(world, requireUser().id)) {
    const access = car.accesses.find((candidate) => candidate.id === id);
    if (access) return { car, access };
  }
  return refuseWith(ZeltoCode.BadParameters);
}

export const handlers = handlersFor(ZeltoTelematicsVehicleApi, {
  zeltoVehicleControllerGetRemoteControlItems: (call) => {
    requireOwnCar(call, call.query.get('vin'));
    return succeed(shareableFunctions.map(({ id, name, chooseType }) => ({ id, name, chooseType })));
  },
  zeltoVehicleControllerGetVehicleAuthority: (call) =>
    succeed(
      requireOwnCar(call, call.query.get('vin')).accesses.map(({ userId: _, functionIds, ...access }) => ({
        ...access,
        authorityList: shareableFunctions.map(({ id, name }) => ({
          id,
          name,
          state: functionIds.includes(id) ? (1 as const) : (0 as const),
        })),
      })),
    ),
  zeltoVehicleControllerAddVehicleAuthority: (call) => {
    const { world, body, requireUser } = call;
    const { vin, password, phone, userId } = readRecord<AddVehicleUserDto>(body);
    const car = requireOwnCar(call, vin);
    if (password !== car.accessCode) refuseWith(ZeltoCode.WrongAccessCode);
    // The id and the phone must belong to the same user, and the phone is normalized before it is
    // compared.
    const user = world.users.find((known) => known.id === userId && known.phone === normalizePhone(phone));
    if (!user || user.id === requireUser().id) return refuseWith(ZeltoCode.BadParameters);

    const terms = readTerms(body, listAccessesOf(car, user.id));
    car.accesses.push({ id: ++world.zelto.lastAccessId, userId: user.id, phone: user.phone, ...terms });
    openAccount(world, user.id);
    return succeed();
  },
  zeltoVehicleControllerPermissionsUpdate: (call) => {
    const { car, access } = requireAccess(call);
    // The edited access must be left out, or its old period would clash with the new one.
    const others = listAccessesOf(car, access.userId).filter((other) => other !== access);
    Object.assign(access, readTerms(call.body, others));
    return succeed();
  },
  zeltoVehicleControllerPermissionsRemove: (call) => {
    const { car, access } = requireAccess(call);
    car.accesses = car.accesses.filter((other) => other !== access);
    delete car.tasks[access.userId];
    return succeed();
  },
});
