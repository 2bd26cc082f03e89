/*
 * Manages the cars in a user's garage and the road assistance cards that belong to them. A car is
 * in the garage when its ownerId is the user's id, so findOwnCars is the common filter, and
 * findOwnCar and findAddressedCar narrow it to one car or refuse. Handlers change the shared car
 * objects in world.cars directly, while toUserCar builds the view that clients get.
 */
import type {
  CreateRoadAssistanceCardDto,
  CreateUserCarDto,
  UpdateUserCarDto,
  UserCarResponse,
} from '@/api/users/userCarRecords';
import { UserCarsApi } from '@/api/users/UserCarsApi';

import type { Car } from '../../../data/cars';
import { refuse } from '../../../Refusal';
import { readRecord } from '../../findOrRefuse';
import { issueCard, requireCardOwner } from '../../issueCard';
import { handlersFor, paginate, type RestCall } from '../../routing/handler';

/**
 * The brand id is sent only when the car has dealer data; otherwise the empty dealer value itself
 * goes out.
 */
const toUserCar = (car: Car): UserCarResponse => ({
  id: car.backendId,
  name: car.name,
  vin: car.vin,
  lsCarTypeId: car.dealer && car.brandId,
  isTelematics: car.telematics !== null,
  isPrimary: car.isPrimary,
});

function findOwnCars({ world, requireUser }: RestCall): Car[] {
  const { id } = requireUser();
  return world.cars.filter(({ ownerId }) => ownerId === id);
}

/**
 * A car of another user gives the same 404 as one that does not exist.
 */
function findOwnCar(call: RestCall, isWanted: (car: Car) => boolean): Car {
  return findOwnCars(call).find(isWanted) ?? refuse(404, 'not_found', 'The user has no such car.');
}

const findAddressedCar = (call: RestCall) =>
  findOwnCar(call, ({ backendId }) => backendId === call.params.id);

export const handlers = handlersFor(UserCarsApi, {
  userCarControllerFindMany: (call) => {
    const vins = call.query.getAll('vins');
    // No vins in the query means no filter, so the whole garage is listed.
    const cars = findOwnCars(call).filter(({ vin }) => vins.length === 0 || vins.includes(vin));
    return paginate(cars.map(toUserCar), call.query);
  },
  userCarControllerFind: (call) => toUserCar(findAddressedCar(call)),
  userCarControllerFindByVin: (call) => toUserCar(findOwnCar(call, ({ vin }) => vin === call.params.vin)),

  /** Adds a car that the dealer system lists for the user to the garage. */
  userCarControllerCreate: ({ world, body, requireUser }) => {
    const user = requireUser();
    const { vin, name } = readRecord<CreateUserCarDto>(body);
    const car = world.cars.find((candidate) => candidate.vin === vin);
    if (!car) return refuse(400, 'bad_request', 'The dealer system knows no such car.');
    // Repeating the call for a car already in the user's own garage is allowed.
    if (car.ownerId !== null && car.ownerId !== user.id) {
      return refuse(409, 'already_exists', 'The car is in another garage.');
    }
    car.ownerId = user.id;
    // A name the car already has is kept; the requested one only fills an empty name.
    car.name ||= name ?? '';
  },
  userCarControllerUpdate: (call) => {
    const { name } = readRecord<UpdateUserCarDto>(call.body);
    // Trimming serves the check alone, and the name is stored as it was sent.
    if (!name?.trim()) refuse(400, 'bad_request', 'The name is empty.');
    findAddressedCar(call).name = name;
  },

  userCarControllerFindRoadAssistance: (call) =>
    call.world.roadAssistanceCards[findAddressedCar(call).vin] ?? '',
  userCarControllerFindRoadAssistanceTask: (call) =>
    call.world.roadAssistanceTasks[findAddressedCar(call).vin] ?? '',
  userCarControllerGenerateRoadAssistanceCard: (call) => {
    const car = findAddressedCar(call);
    const order = readRecord<CreateRoadAssistanceCardDto>(call.body);
    requireCardOwner(order);
    // The VIN in the order must match the car in the path, since the card is issued for the
    // latter.
    if (order.VIN !== car.vin) refuse(400, 'bad_request', 'The VIN belongs to another car.');
    issueCard(call.world, car);
  },

  /** The concierge service is only for cars with the manufacturer's telematics. */
  userCarControllerCheckCardForConcierge: (call) => {
    findOwnCar(call, ({ telematics }) => telematics?.system === 'zelto');
    return {};
  },
});
