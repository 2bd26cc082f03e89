import { useQueryClient } from '@tanstack/react-query';

import { getCarImagesRequestParam } from '@/features/cars/carImages/carImageMap';
import { useManyCarImagesQuery } from '@/features/cars/carImages/queries';
import { useScheduledServiceRecordsQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { useAuth } from '@/services/auth/useAuth';
import { DEFAULT_CARS_TAKE_MINOR } from '@/services/constants/limits';
import { isRefusal } from '@/services/errors/isRefusal';
import { refreshQueries } from '@/services/query/refreshQueries';
import { type ReadableQuery, useQueryState } from '@/services/query/useQueryState';
import { whileOnline } from '@/services/query/whileOnline';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import type { LoadFailureProps } from '@/ui/kit/requests/LoadFailure';

import { getBaseJobItemsCheckQueryKey } from '../jobs/queries';

type Trouble = Pick<LoadFailureProps, 'failure' | 'onRetry'>;

function useTrouble(query: ReadableQuery): Trouble | undefined {
  const { status, failure, retry } = useQueryState(query);
  if (status === 'failed') return { failure, onRetry: retry };
  return query.fetchStatus === 'paused' ? {} : undefined;
}

/** The cars of the garage tab with their pictures, and all that keeps them fresh. */
export function useGarageCars(search: string) {
  const client = useQueryClient();
  const { isAuth } = useAuth();
  const {
    general: { cars, areCarsLoading },
    lsCarsInfiniteQuery: lsCars,
    backendCarsQuery: backendCars,
    zeltoTelematicsVehiclesQuery: vehicles,
  } = useCarsController({
    includeTelematicsCars: true,
    // An empty search would be a second request for the list that the start has read.
    search: search || undefined,
    lsCarsTakeCount: DEFAULT_CARS_TAKE_MINOR,
  });
  const visits = useScheduledServiceRecordsQuery();
  const { data: images } = useManyCarImagesQuery(getCarImagesRequestParam(cars), {
    enabled: cars.length > 0,
  });

  // A refetch would also run a query that is switched off for want of a link to the dealer system.
  const dealerQueries = [lsCars, backendCars, visits].filter((query) => query.isEnabled);
  useRefetchOnScreenFocus(() => dealerQueries.forEach((query) => query.isStale && void query.refetch()));
  const refresh = () =>
    whileOnline(
      Promise.all([
        ...dealerQueries.map((query) => query.refetch()),
        // The vehicles, and what the active car reports of itself.
        refreshQueries(client, [['zelto-telematics']]),
        client.invalidateQueries({ queryKey: getBaseJobItemsCheckQueryKey() }),
      ]),
    );

  const fetchNextPage = () => {
    if (lsCars.hasNextPage && !lsCars.isFetchingNextPage) void lsCars.fetchNextPage();
  };
  const nextPageTrouble: Trouble | undefined =
    lsCars.isFetchNextPageError && !lsCars.isFetching
      ? { failure: lsCars.error, onRetry: fetchNextPage }
      : undefined;
  const carsTrouble = useTrouble(lsCars) ?? nextPageTrouble;
  const vehiclesTrouble = useTrouble(vehicles);

  return {
    cars,
    images,
    isLoading: areCarsLoading,
    /** The cars are still those of the search before. */
    isSearching: lsCars.isPlaceholderData && lsCars.isFetching,
    /** Why the dealer system's cars are missing. */
    carsTrouble,
    /** Why the cars that only the telematics know may be missing; they may refuse a user without an account. */
    vehiclesTrouble: isAuth && !isRefusal(vehiclesTrouble?.failure) ? vehiclesTrouble : undefined,
    hasNextPage: lsCars.hasNextPage && !lsCars.isPlaceholderData && !carsTrouble,
    isFetchingNextPage: lsCars.isFetchingNextPage,
    fetchNextPage,
    refresh,
  };
}
