import { useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { useMemo } from 'react';

import { CustomSurveyResponseTriggerTypeEnum, SurveyResponseTypeEnum } from '@/api/forms/enumerations';
import type { OpenSurvey } from '@/api/forms/surveyRecords';
import type { LSServiceHistoryItem } from '@/api/garage/serviceRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import {
  RATED_VISIT_TYPE,
  useUserCarsMaintenancesQuery,
} from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { CsiStatusIdEnum } from '@/features/maintenance/csiStatus';
import { useAuth } from '@/services/auth/useAuth';
import { SurveysApi } from '@/services/backend/registry/forms';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { readList } from '@/services/query/responses';

/** A survey that waits for the user; those about a visit or a car are made here, not by the backend. */
export interface OpenSurveyItem extends OpenSurvey {
  createdAt?: string;
  updatedAt?: string;
  /** Work order of the visit that is rated. */
  wid?: number;
  /** The dealer system's ids of the car whose purchase is rated, and of its brand. */
  carId?: ClientCar['carId'];
  carBrandId?: ClientCar['brandId'];
}

export const getSurveysKeys = (status: 'open' | 'closed') => ['surveys', status] as const;

/** The surveys that the backend offers. */
export function useGetCustomSurveysOpenQuery(options?: Partial<UseQueryOptions<OpenSurvey[]>>) {
  return useQuery<OpenSurvey[]>({
    queryKey: getSurveysKeys('open'),
    queryFn: async () => readList(await SurveysApi.customSurveyControllerGetOpen()),
    staleTime: 15 * 60_000,
    ...options,
  });
}

const madeOnDevice = { triggerType: CustomSurveyResponseTriggerTypeEnum.Date, createdAt: '', updatedAt: '' };

/** One survey for each visit that can be rated. */
export const getSurveysOpenCsi = (visits: LSServiceHistoryItem[] = []): OpenSurveyItem[] =>
  visits
    .filter(
      ({ CsiStatusId, TypeId }) => CsiStatusId === CsiStatusIdEnum.Available && TypeId === RATED_VISIT_TYPE,
    )
    .map(({ CarId, WorkOrderId }) => ({
      id: `${CarId}-${WorkOrderId}`,
      type: SurveyResponseTypeEnum.Csi,
      name: localizedStrings.carService.rateYourVisit,
      ...madeOnDevice,
      wid: WorkOrderId,
    }));

/** One survey for each car whose purchase can be rated. */
export const getSurveyOpenSsi = (cars: readonly ClientCar[] = []): OpenSurveyItem[] =>
  cars
    .filter(({ hasSurveySSI }) => hasSurveySSI)
    .map(({ carId, brandId }) => ({
      id: String(carId),
      type: SurveyResponseTypeEnum.Ssi,
      name: localizedStrings.carService.buyCarFeedbackAction,
      ...madeOnDevice,
      carId,
      carBrandId: brandId,
    }));

/** Every survey that waits for the user. */
export function useGetAllOpenSurveysQuery() {
  const { isAuth } = useAuth();
  // Refused to guests; a refusal would stay in the cache when they sign in.
  const custom = useGetCustomSurveysOpenQuery({ enabled: !!isAuth });
  const visits = useUserCarsMaintenancesQuery();
  // The telematics know nothing of surveys.
  const { cars } = useCarsController({ includeTelematicsCars: false }).general;
  const data = useMemo<OpenSurveyItem[]>(
    () => [...(custom.data ?? []), ...getSurveysOpenCsi(visits.data), ...getSurveyOpenSsi(cars)],
    [custom.data, visits.data, cars],
  );
  return {
    data,
    areSurveysOpenLoading: custom.isLoading,
    areCarsLoading: visits.isLoading,
    refetchSurveysOpen: custom.refetch,
    refetchUserMaintenances: visits.refetch,
  };
}
