import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { useLSUserCarsQuery } from '@/features/cars/lsCarQueries';
import { useCarsMainBrandName } from '@/features/cars/useCarsMainBrandName';
import { useExternalDealerPointsListQuery } from '@/features/dealers/queries';
import { useDefaultPersonalDealer } from '@/features/dealers/useDefaultPersonalDealer';
import { getCityNames, useRudeDealershipsQuery } from '@/features/stock/queries/dealershipQueries';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { useSubject } from './subjects';
import { useCarChoice } from './useCarChoice';
import { usePick, useScopedState } from './usePick';
import { useFeedbackDirectionsQuery } from '../appeals/queries';

/** State of the drop-downs in the question form. A new brand resets all of them except the car. */
export function useQuestionChoices(initialVin: string | undefined) {
  const cars = useCarChoice(initialVin);
  const mainBrand = useCarsMainBrandName();
  const isMainBrandLoading = useLSUserCarsQuery().isLoading;
  const brand = cars.brand ?? mainBrand ?? BrandConfigEnum.Arvel;

  const dealersQuery = useExternalDealerPointsListQuery();
  const dealershipsQuery = useRudeDealershipsQuery(brand);
  const directionsQuery = useFeedbackDirectionsQuery(brand);

  const dealers = dealersQuery.data;
  const [dealer, setDealer] = useScopedState<ExternalDealerResponse | null>(brand);
  useDefaultPersonalDealer({
    // Wait for the cars: they can change the brand, which would reset the dealer.
    dealers: cars.isLoading || isMainBrandLoading ? undefined : dealers,
    brand,
    setValue: setDealer,
    reset: () => setDealer(undefined),
  });

  const city = usePick(
    getCityNames(dealershipsQuery.data).map((name) => ({ id: name, name })),
    brand,
  );

  return {
    /** Without cars, the user picks the brand and types the VIN. */
    hasCars: cars.isLoading || cars.car.options.length > 0,
    car: cars.car,
    brand,
    setBrand: cars.setBrand,
    dealers,
    dealer,
    setDealer,
    city,
    subject: useSubject(directionsQuery.data, brand),
    lists: { query: directionsQuery, needs: [dealersQuery, dealershipsQuery] },
  };
}
