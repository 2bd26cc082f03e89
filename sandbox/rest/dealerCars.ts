import { brandNames } from '../data/brands';
import { findModel } from '../data/carModels';
import type { Car } from '../data/cars';
import type { DealerClient, User } from '../data/users';
import type { World } from '../data/world';

/** The dealer-system client that the account is linked to. */
export const findDealerClient = (world: World, user: User | null): DealerClient | undefined =>
  world.dealerClients.find(({ id }) => id === user?.dealerClientId);

export type DealerCar = Car & { dealer: NonNullable<Car['dealer']> };

/**
 * The cars of a linked user at the dealers of all brands: a person has a client record for each brand. A fleet
 * is listed for the linked brand alone.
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

/** The user's car with this number of the dealer system, which requests bring as text. */
export const findDealerCar = (world: World, user: User | null, carId: string | null | undefined) =>
  findDealerCars(world, user).find(({ dealer }) => String(dealer.carId) === carId);

/** A visit of one of the user's cars. */
export function findDealerVisit(world: World, user: User | null, workOrderId: string | null) {
  const visit = world.serviceVisits.find(({ WorkOrderId }) => String(WorkOrderId) === workOrderId);
  return visit && findDealerCar(world, user, String(visit.CarId)) && visit;
}

/** "ARVEL X12" */
export function describeCar({ brandId, familyId }: Car): string {
  return `${brandNames[brandId]} ${findModel(familyId).name}`;
}
