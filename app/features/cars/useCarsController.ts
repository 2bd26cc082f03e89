import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { useZeltoTelematicsInfo } from '@/features/zelto/connection/useZeltoTelematicsInfo';
import { useZeltoTelematicsVehiclesQuery } from '@/features/zelto/queries';
import type { RouteId } from '@/navigation/routeId';

import { useBackendUserByVINCarQuery, useBackendUserCarsQuery } from './backendCarQueries';
import { checkCarAndCreate } from './checkCarAndCreate';
import type { ClientCar } from './ClientCar';
import { useLSCarsMergedQuery } from './lsCarQueries';
import { mergeCars } from './mergeCars';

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
   * True also lists the vehicles that only the telematics know; a search lists only the active one of them.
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

/** The user's cars from the dealer system, the backend and the telematics as one list. */
export function useCarsController({
  includeTelematicsCars,
  search,
  lsCarsTakeCount,
  ...selection
}: CarsControllerOptions = {}) {
  const client = useQueryClient();
  const { activeVIN } = useZeltoTelematicsInfo();
  const { lsCarsInfiniteQuery, mergedLsCars: lsCars } = useLSCarsMergedQuery(search, lsCarsTakeCount);
  const backendCarsQuery = useBackendUserCarsQuery();
  const zeltoTelematicsVehiclesQuery = useZeltoTelematicsVehiclesQuery({ enabled: includeTelematicsCars });
  const backendCars = backendCarsQuery.data;
  const vehicles = zeltoTelematicsVehiclesQuery.data;

  // A search lists no vehicles but the active one, whose controls stay on the screen. Otherwise the active one
  // is ignored: switching it must not create a new list.
  const searchedVehicle = search ? activeVIN : undefined;
  const listedVehicles = useMemo(() => {
    const vins = includeTelematicsCars ? Object.keys(vehicles ?? {}) : [];
    return searchedVehicle === undefined ? vins : vins.filter((vin) => vin === searchedVehicle);
  }, [includeTelematicsCars, vehicles, searchedVehicle]);

  // A vehicle may be on a later page of `lsCars`. The top bar reads the same complete list at every start.
  const complete = useLSCarsMergedQuery(undefined, undefined, { enabled: listedVehicles.length > 0 });
  const allLsCars = complete.mergedLsCars;
  const { isEnabled, hasNextPage } = complete.lsCarsInfiniteQuery;
  const areLsCarsComplete = (!!allLsCars || !isEnabled) && !hasNextPage;

  const cars = useMemo(
    () => mergeCars({ lsCars, allLsCars, areLsCarsComplete, backendCars, vehicles, listedVehicles }),
    [lsCars, allLsCars, areLsCarsComplete, backendCars, vehicles, listedVehicles],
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
