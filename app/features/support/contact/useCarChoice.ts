import { useEffect, useState } from 'react';

import { labelCars } from '@/features/cars/getCarName';
import { useCarsController } from '@/features/cars/useCarsController';
import { BrandNames } from '@/services/constants/brands';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { usePick } from './usePick';

/** The user's car that a message is about, and the brand, which follows a car that has one. */
export function useCarChoice(initialVin?: string) {
  // The telematics add no car that a dealer knows, and they refuse guests.
  const { general, lsCarsInfiniteQuery: query } = useCarsController({ includeTelematicsCars: false });

  // A drop-down has no end to scroll to, so the further cars of a fleet are asked for at once.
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
