import type { QueryClient } from '@tanstack/react-query';

import type { CreateUserCarDto } from '@/api/users/userCarRecords';
import { UserCarsApi } from '@/services/backend/registry/users';
import { getErrorBody } from '@/services/errors/apiErrorBody';
import { hasNoResponse } from '@/services/errors/hasNoResponse';
import { aLogger } from '@/services/logger/aLogger';

import { getBackendUserCarsQueryKey } from './backendCarQueries';
import type { BackendUserCar, ByVin, ExternalCar } from './ClientCar';
import { parseWarrantyDate } from './parseWarrantyDate';

const vinsBeingRegistered = new Set<string>();

const toRegistration = (vin: string, car: ExternalCar): CreateUserCarDto => ({
  vin,
  name: car.carDescr || 'A&L',
  lsId: car.carId,
  lsFamilyId: car.familyId,
  lsVersionId: car.versionId,
  lsDescr: car.carDescr || undefined,
  lsColorDescr: car.colorDescr || undefined,
  lsColorValue: car.colorValue || undefined,
  licencePlate: car.licensePlate || undefined,
  productionYear: car.productionYear ? String(car.productionYear) : undefined,
  warrantyBeginDate: parseWarrantyDate(car.warrantyBeginDate)?.toISOString(),
});

async function register(vin: string, car: ExternalCar): Promise<void> {
  try {
    await UserCarsApi.userCarControllerCreate(toRegistration(vin, car));
  } catch (failure) {
    const message = `Error on registering LS auto (VIN: ${car.vin}, name: ${car.carDescr}) for backend`;
    aLogger.error(new Error(message, { cause: hasNoResponse(failure) ? failure : getErrorBody(failure) }));
  }
}

/** Registers all cars of the dealer system that the backend does not have or has not linked yet. */
export function checkCarAndCreate(
  lsCars: ByVin<ExternalCar | undefined>,
  backendCars: readonly BackendUserCar[],
  client: QueryClient,
): void {
  const linkedVins = new Set(backendCars.filter((car) => car.lsCarTypeId != null).map((car) => car.vin));
  const missing = Object.entries(lsCars).flatMap(([vin, car]) =>
    car && vin && !linkedVins.has(vin) && !vinsBeingRegistered.has(vin) ? [{ vin, car }] : [],
  );
  if (missing.length === 0) return;

  missing.forEach(({ vin }) => vinsBeingRegistered.add(vin));
  void Promise.all(missing.map(({ vin, car }) => register(vin, car)))
    .then(() => client.invalidateQueries({ queryKey: getBackendUserCarsQueryKey() }))
    // Wait for the refetched list: a screen that opens earlier would register these cars again.
    .finally(() => missing.forEach(({ vin }) => vinsBeingRegistered.delete(vin)));
}
