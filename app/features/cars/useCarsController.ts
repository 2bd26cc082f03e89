import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { useZeltoTelematicsVehiclesQuery } from '@/features/zelto/queries';
import type { RouteId } from '@/navigation/routeId';
import { DEFAULT_CARS_TAKE } from '@/services/constants/limits';

import { useBackendUserByVINCarQuery, useBackendUserCarsQuery } from './backendCarQueries';
import { checkCarAndCreate } from './checkCarAndCreate';
import type { ClientCar } from './ClientCar';
import { type useLSCarsInfiniteQuery, useLSCarsMergedQuery } from './lsCarQueries';
import { type CarSources, mergeCars } from './mergeCars';

/** Picks `currentClientCar`: the first car that one of these names. */
interface CarSelection {
  vin?: string;
  /** The dealer system's id. */
  id?: RouteId;
  /** The backend's id. */
  localId?: RouteId;
}

export interface CarsControllerOptions extends CarSelection {
  /**
   * True lists also the vehicles that only the telematics know, but not in a search, which the dealer system does.
   * False does not ask the telematics at all. Without it they only tell the access to the cars that are listed anyway.
   */
  includeTelematicsCars?: boolean;
  search?: string;
  /** Page size of the dealer system's list. */
  lsCarsTakeCount?: number;
}

const findCar = (cars: readonly ClientCar[], { vin, id, localId }: CarSelection) =>
  cars.find(
    (car) =>
      (!!vin && car.vin === vin) ||
      (!!car.carId && car.carId === Number(id)) ||
      (!!localId && car.mainInfo?.id === String(localId)),
  );

function judgeList({
  data,
  isEnabled,
  isFetching,
  hasNextPage,
}: ReturnType<typeof useLSCarsInfiniteQuery>): CarSources['knownLsCarsAre'] {
  if (data || !isEnabled) return hasNextPage ? 'cut' : 'complete';
  return isFetching ? 'loading' : 'cut';
}

/** The user's cars from the dealer system, the backend and the telematics as one list. */
export function useCarsController({
  includeTelematicsCars,
  search,
  lsCarsTakeCount,
  ...selection
}: CarsControllerOptions = {}) {
  const client = useQueryClient();
  const { lsCarsInfiniteQuery, mergedLsCars: lsCars } = useLSCarsMergedQuery(search, lsCarsTakeCount);
  const backendCarsQuery = useBackendUserCarsQuery();
  const zeltoTelematicsVehiclesQuery = useZeltoTelematicsVehiclesQuery({ enabled: includeTelematicsCars });
  const backendCars = backendCarsQuery.data;
  const vehicles = zeltoTelematicsVehiclesQuery.data;

  // A vehicle may be a car of a later page. Only the whole list tells, so it is read when there is one.
  const isVehicleListed = includeTelematicsCars && !search;
  const isPageCut = lsCarsInfiniteQuery.hasNextPage;
  const hasUnmetVehicle = Object.keys(vehicles ?? {}).some((vin) => !lsCars?.[vin]);
  const whole = useLSCarsMergedQuery(undefined, DEFAULT_CARS_TAKE, {
    enabled: !!isVehicleListed && isPageCut && hasUnmetVehicle,
  });
  const known = isPageCut ? whole : { lsCarsInfiniteQuery, mergedLsCars: lsCars };
  const knownLsCars = known.mergedLsCars;
  const knownLsCarsAre = judgeList(known.lsCarsInfiniteQuery);

  const cars = useMemo(
    () =>
      mergeCars({
        lsCars,
        knownLsCars,
        knownLsCarsAre,
        backendCars,
        vehicles,
        includeTelematicsCars: isVehicleListed,
      }),
    [lsCars, knownLsCars, knownLsCarsAre, backendCars, vehicles, isVehicleListed],
  );

  // A list that comes back equal keeps its identity, so a refused registration does not run this again.
  useEffect(() => {
    if (lsCars && backendCars) checkCarAndCreate(lsCars, backendCars, client);
  }, [lsCars, backendCars, client]);

  // The backend's list ends after a hundred cars; a car beyond them is looked up by itself.
  const listedCar = findCar(cars, selection);
  const lookedUpVin = search && listedCar && !listedCar.mainInfo ? listedCar.vin : '';
  const lookUp = useBackendUserByVINCarQuery(lookedUpVin, { enabled: !!lookedUpVin });
  const mainInfo = lookUp.data;
  const currentClientCar = useMemo(
    () => (listedCar && mainInfo ? { ...listedCar, mainInfo } : listedCar),
    [listedCar, mainInfo],
  );

  const areCarsLoading =
    lsCarsInfiniteQuery.isLoading || backendCarsQuery.isLoading || zeltoTelematicsVehiclesQuery.isLoading;

  return {
    lsCarsInfiniteQuery,
    backendCarsQuery,
    zeltoTelematicsVehiclesQuery,
    general: { cars, areCarsLoading },
    currentClientCar,
    /** Brings the backend's record of the chosen car where the lists have none; else it is switched off. */
    carLookUpQuery: lookUp,
  };
}
