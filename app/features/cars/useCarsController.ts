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

/** Selects `currentClientCar`: the first car that matches one of these. */
interface CarSelection {
  vin?: string;
  /** The dealer system's id. */
  id?: RouteId;
  /** The backend's id. */
  localId?: RouteId;
}

export interface CarsControllerOptions extends CarSelection {
  /**
   * True: also lists vehicles that only the telematics system has, with `search` only the active one. False: no
   * requests to the telematics system. Undefined: only adds the access to the listed cars.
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

  // With `search`, only the active vehicle is listed, because its controls stay on the screen. Without it, ignore
  // `activeVIN`, so that switching the vehicle does not create a new list.
  const searchedVehicle = search ? activeVIN : undefined;
  const listedVehicles = useMemo(() => {
    const vins = includeTelematicsCars ? Object.keys(vehicles ?? {}) : [];
    return searchedVehicle === undefined ? vins : vins.filter((vin) => vin === searchedVehicle);
  }, [includeTelematicsCars, vehicles, searchedVehicle]);

  // A vehicle may be on a later page of `lsCars`. The top bar loads the complete list at every start anyway.
  const complete = useLSCarsMergedQuery(undefined, undefined, { enabled: listedVehicles.length > 0 });
  const allLsCars = complete.mergedLsCars;
  const { isEnabled, hasNextPage } = complete.lsCarsInfiniteQuery;
  const areLsCarsComplete = (!!allLsCars || !isEnabled) && !hasNextPage;

  const cars = useMemo(
    () => mergeCars({ lsCars, allLsCars, areLsCarsComplete, backendCars, vehicles, listedVehicles }),
    [lsCars, allLsCars, areLsCarsComplete, backendCars, vehicles, listedVehicles],
  );

  // No endless loop after a rejected registration: React Query keeps the reference of unchanged data.
  useEffect(() => {
    if (lsCars && backendCars) checkCarAndCreate(lsCars, backendCars, client);
  }, [lsCars, backendCars, client]);

  // The backend's list has at most a hundred cars. Others are loaded by VIN.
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
    /** Loads `mainInfo` of the current car if the list does not have it. Otherwise disabled. */
    carLookUpQuery: lookUp,
  };
}
