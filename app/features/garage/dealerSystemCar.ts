import type { LSCarInfo } from '@/api/garage/clientRecords';
import { GarageApi } from '@/services/backend/registry/garage';
import { UserCarsApi } from '@/services/backend/registry/users';

/** The dealer system's record of a car that pushes and bonus entries know by the backend's own id. */
export async function findDealerSystemCar(userCarId: string): Promise<LSCarInfo | undefined> {
  const { vin } = (await UserCarsApi.userCarControllerFind(userCarId)).data;
  const { data: cars } = await GarageApi.v1CarsGet();
  return cars.find(({ VinNumber }) => VinNumber === vin);
}
