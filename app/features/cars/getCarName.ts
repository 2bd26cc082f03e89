import type { ClientCar } from './ClientCar';

/** What the owner has called the car, else what the dealer does; empty while neither is known. */
export const getCarName = (car: Pick<ClientCar, 'mainInfo' | 'carDescr'> | null | undefined): string =>
  car?.mainInfo?.name || car?.carDescr || '';
