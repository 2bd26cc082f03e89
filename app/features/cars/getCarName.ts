import type { ClientCar } from './ClientCar';

/** What the owner has called the car, else what the dealer does; empty while neither is known. */
export const getCarName = (car: Pick<ClientCar, 'mainInfo' | 'carDescr'> | null | undefined): string =>
  car?.mainInfo?.name || car?.carDescr || '';

const VIN_END_LENGTH = 6;

/** For a choice of cars: the dealer's name as `label`, with the plate or the end of the VIN where several share it. */
export function labelCars<Car extends ClientCar>(cars: readonly Car[]): (Car & { label: string })[] {
  const getName = ({ carDescr, vin }: ClientCar) => carDescr || vin;
  return cars.map((car) => {
    const name = getName(car);
    const isShared = cars.some((other) => other !== car && getName(other) === name);
    const mark = car.licensePlate || car.vin.slice(-VIN_END_LENGTH);
    return { ...car, label: isShared ? `${name} · ${mark}` : name };
  });
}
