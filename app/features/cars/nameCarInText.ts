import type { QueryClient } from '@tanstack/react-query';

import { getZeltoTelematicsVehiclesQueryKey, type ZeltoVehicles } from '@/features/zelto/queries';

import { getBackendUserCarsQueryKey } from './backendCarQueries';
import type { BackendUserCar } from './ClientCar';

/** "Family car: The doors are locked" if there are several cars in the cache, otherwise only the text. */
export function nameCarInText(client: QueryClient, vin: string | null | undefined, text: string): string {
  const cars = client.getQueryData<BackendUserCar[]>(getBackendUserCarsQueryKey()) ?? [];
  const vehicles = client.getQueryData<ZeltoVehicles>(getZeltoTelematicsVehiclesQueryKey()) ?? {};
  const { size } = new Set([...cars.map((car) => car.vin), ...Object.keys(vehicles)]);
  const name = cars.find((car) => car.vin === vin)?.name || vehicles[vin ?? '']?.fullName;
  return size > 1 && name ? `${name}: ${text}` : text;
}
