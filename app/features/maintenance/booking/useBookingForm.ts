import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { ClientCar } from '@/features/cars/ClientCar';
import type { DealerMapPoint } from '@/features/dealers/points/DealerMapPoint';
import { useDefaultPersonalDealer } from '@/features/dealers/useDefaultPersonalDealer';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { BrandNames } from '@/services/constants/brands';
import { licensePlatePattern } from '@/services/constants/validationRules';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { getNextQuarterHour } from './visitMoments';

export interface BookingValues {
  /** The dealer system's id, not the backend's. */
  car: number | null;
  licencePlate: string;
  brand: BrandConfigEnum | null;
  location: ExternalDealerResponse | null | undefined;
  mileage: string;
  service_category: number | null;
  date: Date;
  body: string;
}

/** The booking form, prefilled with the car, its licence plate and the personal dealer. */
export function useBookingForm(cars: readonly ClientCar[], dealers: readonly DealerMapPoint[] | undefined) {
  const { carId, categoryId } = useRouteParams('ScheduleService') ?? {};
  const form = useForm<BookingValues>({
    mode: 'onChange',
    defaultValues: {
      car: null,
      licencePlate: '',
      brand: null,
      location: null,
      mileage: '',
      service_category: Number(categoryId) || null,
      date: getNextQuarterHour(),
      body: '',
    },
  });
  const { control, getValues, resetField, setValue } = form;
  const brand = useWatch({ control, name: 'brand' });

  const findCar = (id: number | null) => cars.find((car) => car.carId === id);

  const chooseCar = (car: ClientCar | null | undefined) => {
    // `Dropdown` can select a single option again by itself. Keep a typed licence plate then.
    if (car && car.carId === getValues('car')) return;
    const plate = car?.licensePlate ?? '';
    const hasPlate = licensePlatePattern.test(plate);
    setValue('licencePlate', hasPlate ? plate : '', { shouldValidate: hasPlate });
    setValue('brand', BrandNames[Number(car?.brandId)] || getValues('brand'));
    setValue('car', car?.carId ?? null, { shouldValidate: true });
  };

  const isPreset = useRef(false);
  const presetCar = useEffectEvent((list: readonly ClientCar[]) => {
    const chosenId = getValues('car');
    if (isPreset.current && (chosenId === null || findCar(chosenId))) return;
    isPreset.current = true;
    chooseCar(carId ? findCar(Number(carId)) : list[0]);
  });
  useEffect(() => presetCar(cars), [cars]);

  useDefaultPersonalDealer({
    // Undefined until the brand is known, because the dealer must serve this brand.
    dealers: brand ? dealers : undefined,
    brand,
    setValue: (dealer) => setValue('location', dealer, { shouldTouch: true, shouldValidate: true }),
    reset: () => resetField('location'),
  });

  return { form, brand, findCar, chooseCar };
}
