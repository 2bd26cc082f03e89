import { useEffect, useState } from 'react';

import { labelCars } from '@/features/cars/getCarName';
import { useCarsController } from '@/features/cars/useCarsController';
import { BrandNames } from '@/services/constants/brands';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { usePick } from './usePick';

/** The car that a message is about, and its brand. The user can choose the brand only if the car has none. */
export function useCarChoice(initialVin?: string) {
  // Dealers do not know cars that come only from telematics. Also, telematics requests fail for guests.
  const { general, lsCarsInfiniteQuery: query } = useCarsController({ includeTelematicsCars: false });

  // Load all pages now: a drop-down cannot load more cars on scroll.
  const { hasNextPage, fetchStatus, isError, fetchNextPage } = query;
  useEffect(() => {
    if (hasNextPage && fetchStatus === 'idle' && !isError) void fetchNextPage();
  }, [hasNextPage, fetchStatus, isError, fetchNextPage, query.data]);

  const car = usePick(
    labelCars(general.cars).map(({ vin, label, carId, brandId }) => ({
      id: vin,
      name: label,
      carId,
      brandId,
    })),
    '',
    initialVin,
  );

  const [brand, setBrand] = useState<BrandConfigEnum | null>(null);
  const carBrand = BrandNames[car.picked?.brandId ?? 0];
  if (carBrand && carBrand !== brand) setBrand(carBrand);

  const isLoading = general.areCarsLoading || (hasNextPage && !isError);
  return { car, brand: carBrand || brand, setBrand, query, isLoading };
}
