import { useQueryClient } from '@tanstack/react-query';

import { getCarImagesRequestParam } from '@/features/cars/carImages/carImageMap';
import { useManyCarImagesQuery } from '@/features/cars/carImages/queries';
import { useScheduledServiceRecordsQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { getTelematicsProfilesQueryKey } from '@/features/zavoz/queries';
import { useAuth } from '@/services/auth/useAuth';
import { DEFAULT_CARS_TAKE_MINOR } from '@/services/constants/limits';
import { isRefusal } from '@/services/errors/isRefusal';
import { refreshQueries } from '@/services/query/refreshQueries';
import { type ReadableQuery, useQueryState } from '@/services/query/useQueryState';
import { whileOnline } from '@/services/query/whileOnline';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import type { LoadFailureProps } from '@/ui/kit/requests/LoadFailure';

import { getBaseJobItemsCheckQueryKey } from '../jobs/queries';

type LoadProblem = Pick<LoadFailureProps, 'failure' | 'onRetry'>;

function useLoadProblem(query: ReadableQuery): LoadProblem | undefined {
  const { status, failure, retry } = useQueryState(query);
  if (status === 'failed') return { failure, onRetry: retry };
  return query.fetchStatus === 'paused' ? {} : undefined;
}

/** The cars of the garage tab and their pictures. Refreshes stale data when the tab gets the focus. */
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
    // Not "": this would be another query key, and load the same list again.
    search: search || undefined,
    lsCarsTakeCount: DEFAULT_CARS_TAKE_MINOR,
  });
  const visits = useScheduledServiceRecordsQuery();
  const { data: images } = useManyCarImagesQuery(getCarImagesRequestParam(cars), {
    enabled: cars.length > 0,
  });

  // `refetch` also runs disabled queries, which the dealer system rejects for users without a link.
  const dealerQueries = [lsCars, backendCars, visits].filter((query) => query.isEnabled);
  useRefetchOnScreenFocus(() => dealerQueries.forEach((query) => query.isStale && void query.refetch()));
  const refresh = () =>
    whileOnline(
      Promise.all([
        ...dealerQueries.map((query) => query.refetch()),
        // The telematics vehicles, the state of the active car and the Zavoz units.
        refreshQueries(client, [['zelto-telematics'], getTelematicsProfilesQueryKey()]),
        client.invalidateQueries({ queryKey: getBaseJobItemsCheckQueryKey() }),
      ]),
    );

  const fetchNextPage = () => {
    if (lsCars.hasNextPage && !lsCars.isFetchingNextPage) void lsCars.fetchNextPage();
  };
  const nextPageTrouble: LoadProblem | undefined =
    lsCars.isFetchNextPageError && !lsCars.isFetching
      ? { failure: lsCars.error, onRetry: fetchNextPage }
      : undefined;
  const carsTrouble = useLoadProblem(lsCars) ?? nextPageTrouble;
  const vehiclesTrouble = useLoadProblem(vehicles);

  return {
    cars,
    images,
    isLoading: areCarsLoading,
    /** The cars are still the results of the previous search. */
    isSearching: lsCars.isPlaceholderData && lsCars.isFetching,
    /** Set if the cars of the dealer system could not be loaded. */
    carsTrouble,
    /** Set if the telematics vehicles could not be loaded, unless the user has no access to telematics. */
    vehiclesTrouble: isAuth && !isRefusal(vehiclesTrouble?.failure) ? vehiclesTrouble : undefined,
    hasNextPage: lsCars.hasNextPage && !lsCars.isPlaceholderData && !carsTrouble,
    isFetchingNextPage: lsCars.isFetchingNextPage,
    fetchNextPage,
    refresh,
  };
}
