/*
 * Builds replies that report their result as a code in the body, and checks access to a car before
 * an operation runs. The ownership and permission checks both start with `requireBoundCar`, so a
 * user without any link to the car gets `NotBound` first. A failed check ends in `refuseWith`,
 * which never returns, so callers can use the resulting car directly.
 */
import type { ZeltoReply } from '@/api/telematics/zeltoAccountRecords';

import type { RestCall } from './routing/handler';
import { findBoundCar, findSharedAccess, isPermitted, listPermissions, ZeltoCode } from '../car/platform';
import type { SimulatedCar } from '../car/SimulatedCar';
import { refuseWithStatus200 } from '../Refusal';

/**
 * Without a body, JSON leaves the undefined field out and only `code` is sent.
 */
export const succeed = <Body>(body?: Body): ZeltoReply<Body> => ({ code: ZeltoCode.Success, body });

export function refuseWith(code: string): never {
  return refuseWithStatus200({ code });
}

export const requireBoundCar = ({ world, requireUser }: RestCall, vin: unknown): SimulatedCar =>
  findBoundCar(world, requireUser().id, vin) ?? refuseWith(ZeltoCode.NotBound);

/** For operations that only the owner may use, not a user with shared access. */
export function requireOwnCar(call: RestCall, vin: unknown): SimulatedCar {
  const car = requireBoundCar(call, vin);
  return findSharedAccess(car, call.requireUser().id) ? refuseWith(ZeltoCode.NotOwner) : car;
}

export function requirePermission(call: RestCall, vin: unknown, permission: number): SimulatedCar {
  const car = requireBoundCar(call, vin);
  return isPermitted(listPermissions(car, call.requireUser().id), permission)
    ? car
    : refuseWith(ZeltoCode.NotPermitted);
}
