import type { LSCarInfo } from '@/api/garage/clientRecords';
import { GarageApi } from '@/services/backend/registry/garage';
import { UserCarsApi } from '@/services/backend/registry/users';
import { readList, readRecord } from '@/services/query/responses';

/** Finds a car in the dealer system by the backend's id, which pushes and bonus entries contain. */
export async function findDealerSystemCar(userCarId: string): Promise<LSCarInfo | undefined> {
  const { vin } = readRecord(await UserCarsApi.userCarControllerFind(userCarId));
  return readList(await GarageApi.v1CarsGet()).find(({ VinNumber }) => VinNumber === vin);
}
