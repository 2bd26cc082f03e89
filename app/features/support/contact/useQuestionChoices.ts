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

/** What is picked, not typed, for a question to the manufacturer. Another brand starts all but the car anew. */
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
    // Until the cars are there the brand may still change, which would drop the dealer again.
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
    /** Without cars to pick from, the brand is picked and the VIN is typed. */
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
