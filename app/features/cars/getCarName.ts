import type { ClientCar } from './ClientCar';

/** The name that the owner gave the car, otherwise the dealer's name. Empty if both are missing. */
export const getCarName = (car: Pick<ClientCar, 'mainInfo' | 'carDescr'> | null | undefined): string =>
  car?.mainInfo?.name || car?.carDescr || '';

const VIN_END_LENGTH = 6;

/**
 * Adds a `label` for dropdowns: the dealer's name, with the licence plate or the end of the VIN if it is not unique.
 */
export function labelCars<Car extends ClientCar>(cars: readonly Car[]): (Car & { label: string })[] {
  const getName = ({ carDescr, vin }: ClientCar) => carDescr || vin;
  return cars.map((car) => {
    const name = getName(car);
    const isShared = cars.some((other) => other !== car && getName(other) === name);
    const mark = car.licensePlate || car.vin.slice(-VIN_END_LENGTH);
    return { ...car, label: isShared ? `${name} · ${mark}` : name };
  });
}
