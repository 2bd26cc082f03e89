import type { ZeltoPermission } from '@/api/telematics/zeltoVehicleRecords';

import { createSimulatedCar, type SimulatedCar } from './SimulatedCar';
import { randomToken } from '../control/secrets';
import type { Car } from '../data/cars';
import { ownerPermissions, shareableFunctions } from '../data/telematics/zelto';
import type { World } from '../data/world';
import { describeCar } from '../rest/dealerCars';

// Functions of the telematics platform that both the REST handlers and the car's SDK calls use.

export const ZeltoCode = {
  Success: '000000',
  DoorsUnlocked: '11',
  StaleToken: 'A00000',
  NoEquipment: 'A00081',
  UnknownCar: 'A00083',
  NotPermitted: 'A00084',
  BadParameters: 'A00085',
  NotBound: 'A00088',
  StaleTask: 'A00089',
  NotOwner: 'A00146',
  UsedLoginCode: 'A00274',
  IllegalAccessCode: 'A00282',
  WrongAccessCode: 'A00285',
  TooManyZones: 'A00352',
  OverlappingAccess: 'A00649',
  TooManyPlans: 'A02901',
  PlanIsRunning: 'A02903',
  PlansTooClose: 'A03001',
} as const;

const TASK_LIFE_MS = 10 * 60_000;

export const isAccessCode = (code: unknown): code is string =>
  typeof code === 'string' && /^\d{6}$/.test(code);

export const findCar = (world: World, vin: unknown) => world.cars.find((car) => car.vin === vin);

export const getSimulatedCar = (world: World, car: Car): SimulatedCar =>
  (world.simulatedCars[car.vin] ??= createSimulatedCar(car, describeCar(car)));

export const findOwnCars = (world: World, userId: string): SimulatedCar[] =>
  world.cars
    .filter(({ ownerId, telematics }) => ownerId === userId && telematics?.system === 'zelto')
    .map((car) => getSimulatedCar(world, car));

/** The user's current access to a car that another user shares. */
export const findSharedAccess = ({ accesses }: SimulatedCar, userId: string, now = Date.now()) =>
  accesses.find((access) => access.userId === userId && access.startTime <= now && now < access.endTime);

/** The user's own cars and the cars shared with them. */
export const findBoundCars = (world: World, userId: string): SimulatedCar[] => [
  ...findOwnCars(world, userId),
  ...Object.values(world.simulatedCars).filter((car) => findSharedAccess(car, userId)),
];

export const findBoundCar = (world: World, userId: string, vin: unknown) =>
  findBoundCars(world, userId).find(({ vehicle }) => vehicle.vin === vin);

/** An account is created with the first car, and stays when the last car is removed. */
export const findAccountId = (world: World, userId: string) =>
  world.zelto.accountHolders.includes(userId) ? `t-${userId.slice(-4)}` : null;

export function openAccount(world: World, userId: string): void {
  if (!findAccountId(world, userId)) world.zelto.accountHolders.push(userId);
}

export function bindCar(world: World, car: Car, userId: string, accessCode: string): void {
  car.ownerId = userId;
  car.telematics = { system: 'zelto', unitId: `zelto-${car.dealer?.carId ?? car.vin}` };
  car.connectableTo = null;
  getSimulatedCar(world, car).accessCode = accessCode;
  openAccount(world, userId);
}

export function unbindCar(world: World, car: Car): void {
  car.telematics = null;
  car.connectableTo = 'zelto';
  Object.assign(getSimulatedCar(world, car), { tasks: {}, accesses: [] });
}

export function issueToken(world: World, userId: string): string {
  const token = randomToken();
  world.zelto.tokens.push({ token, userId });
  return token;
}

export const findTokenHolder = (world: World, token: unknown) =>
  world.zelto.tokens.find((issued) => issued.token === token)?.userId;

export function issueTask(car: SimulatedCar, userId: string): string {
  const id = randomToken(12);
  car.tasks[userId] = { id, usedAt: Date.now() };
  return id;
}

export function findLiveTask({ tasks }: SimulatedCar, userId: string) {
  const task = tasks[userId];
  return task && Date.now() - task.usedAt < TASK_LIFE_MS ? task : undefined;
}

/**
 * The user must be bound to the car. A user with shared access has all top-level permissions, and those
 * groups, with their children, that belong to the shared functions.
 */
export function listPermissions(car: SimulatedCar, userId: string): ZeltoPermission[] {
  const access = findSharedAccess(car, userId);
  const groups: number[] = shareableFunctions.flatMap(({ id, groups: ids }) =>
    access?.functionIds.includes(id) ? ids : [],
  );
  return ownerPermissions.map((permission) => {
    const { id, parentId } = permission;
    const isGiven = !access || !parentId || groups.includes(id) || groups.includes(parentId);
    return isGiven && !car.steering.withoutPermissions.includes(id)
      ? permission
      : { ...permission, state: 0 };
  });
}

/** A permission counts only if all its parents are granted too. */
export function isPermitted(permissions: ZeltoPermission[], id: number): boolean {
  const { state, parentId } = permissions.find((permission) => permission.id === id) ?? {};
  return !!state && (!parentId || isPermitted(permissions, Number(parentId)));
}
