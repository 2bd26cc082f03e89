import type { LSCarInfo } from '@/api/garage/clientRecords';
import { GarageApi } from '@/services/backend/registry/garage';
import { UserCarsApi } from '@/services/backend/registry/users';
import { readList, readRecord } from '@/services/query/answers';

/** The dealer system's record of a car that pushes and bonus entries know by the backend's own id. */
export async function findDealerSystemCar(userCarId: string): Promise<LSCarInfo | undefined> {
  const { vin } = readRecord(await UserCarsApi.userCarControllerFind(userCarId));
  return readList(await GarageApi.v1CarsGet()).find(({ VinNumber }) => VinNumber === vin);
}
