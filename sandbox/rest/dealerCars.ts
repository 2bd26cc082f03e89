import { brandNames } from '../data/brands';
import { findModel } from '../data/carModels';
import type { Car } from '../data/cars';
import type { DealerClient, User } from '../data/users';
import type { World } from '../data/world';

export const findDealerClient = (world: World, user: User | null): DealerClient | undefined =>
  world.dealerClients.find(({ id }) => id === user?.dealerClientId);

export type DealerCar = Car & { dealer: NonNullable<Car['dealer']> };

/**
 * Cars of a linked user in the dealer system, for all brands: a person has a client record for each brand. A
 * fleet is listed only for the linked brand.
 */
export function findDealerCars(world: World, user: User | null): DealerCar[] {
  const linked = findDealerClient(world, user);
  const clientIds = world.dealerClients
    .filter((client) => (linked?.isFleet ? client === linked : client.phone === linked?.phone))
    .map(({ id }) => id);
  return world.cars.filter(
    (car): car is DealerCar => car.dealer !== null && clientIds.includes(car.dealer.clientId),
  );
}

/** The user's car with this id of the dealer system. Requests send the id as text. */
export const findDealerCar = (world: World, user: User | null, carId: string | null | undefined) =>
  findDealerCars(world, user).find(({ dealer }) => String(dealer.carId) === carId);

export function findDealerVisit(world: World, user: User | null, workOrderId: string | null) {
  const visit = world.serviceVisits.find(({ WorkOrderId }) => String(WorkOrderId) === workOrderId);
  return visit && findDealerCar(world, user, String(visit.CarId)) && visit;
}

/** "ARVEL X12" */
export function describeCar({ brandId, familyId }: Car): string {
  return `${brandNames[brandId]} ${findModel(familyId).name}`;
}
