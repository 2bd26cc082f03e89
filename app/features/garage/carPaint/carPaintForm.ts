import type { CarStickerResponse } from '@/api/content/carRecords';
import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { ClientCar } from '@/features/cars/ClientCar';

/** The form of the controls over the page and of the order sheet. */
export interface CarPaintFormValues {
  color: string;
  paint: CarStickerResponse | null;
  darkMode: boolean;
  car: ClientCar | null;
  licensePlate: string;
  location: ExternalDealerResponse | null;
  /** Day and time of the visit. */
  date: Date | null;
}

/** Colour and its key in `colorNames` of the translations. */
export const BODY_COLORS = [
  ['#FFFFF0', 'white'],
  ['#000000', 'black'],
  ['#6495ED', 'blue'],
  ['#7C8893', 'grey'],
  ['#FF0000', 'red'],
] as const;

export const carPaintDefaultValues: CarPaintFormValues = {
  color: BODY_COLORS[0][0],
  paint: null,
  darkMode: false,
  car: null,
  licensePlate: '',
  location: null,
  date: null,
};
