import { useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { useMemo } from 'react';

import { CustomSurveyResponseTriggerTypeEnum, SurveyResponseTypeEnum } from '@/api/forms/enumerations';
import type { OpenSurvey } from '@/api/forms/surveyRecords';
import type { LSServiceHistoryItem } from '@/api/garage/serviceRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import { useUserCarsMaintenancesQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { getSurveyState } from '@/features/maintenance/visits/getSurveyState';
import { useAuth } from '@/services/auth/useAuth';
import { SurveysApi } from '@/services/backend/registry/forms';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { readList } from '@/services/query/responses';

/** A survey that the user can answer. Surveys about visits and purchases are created on the device. */
export interface OpenSurveyItem extends OpenSurvey {
  createdAt?: string;
  updatedAt?: string;
  /** Work order id of the rated visit. */
  wid?: number;
  /** Dealer system ids of the car whose purchase is rated, and of its brand. */
  carId?: ClientCar['carId'];
  carBrandId?: ClientCar['brandId'];
}

export const getSurveysKeys = (status: 'open' | 'closed') => ['surveys', status] as const;

/** Open surveys from our backend. */
export function useGetCustomSurveysOpenQuery(options?: Partial<UseQueryOptions<OpenSurvey[]>>) {
  return useQuery<OpenSurvey[]>({
    queryKey: getSurveysKeys('open'),
    queryFn: async () => readList(await SurveysApi.customSurveyControllerGetOpen()),
    staleTime: 15 * 60_000,
    ...options,
  });
}

const deviceSurveyFields = {
  triggerType: CustomSurveyResponseTriggerTypeEnum.Date,
  createdAt: '',
  updatedAt: '',
};

/** Creates a survey for each service visit that can be rated. */
export const getSurveysOpenCsi = (visits: LSServiceHistoryItem[] = []): OpenSurveyItem[] =>
  visits
    .filter((visit) => getSurveyState(visit) === 'open')
    .map(({ CarId, WorkOrderId }) => ({
      id: `${CarId}-${WorkOrderId}`,
      type: SurveyResponseTypeEnum.Csi,
      name: localizedStrings.carService.rateYourVisit,
      ...deviceSurveyFields,
      wid: WorkOrderId,
    }));

/** Creates a survey for each car whose purchase can be rated. */
export const getSurveyOpenSsi = (cars: readonly ClientCar[] = []): OpenSurveyItem[] =>
  cars
    .filter(({ hasSurveySSI }) => hasSurveySSI)
    .map(({ carId, brandId }) => ({
      id: String(carId),
      type: SurveyResponseTypeEnum.Ssi,
      name: localizedStrings.carService.buyCarFeedbackAction,
      ...deviceSurveyFields,
      carId,
      carBrandId: brandId,
    }));

export function useGetAllOpenSurveysQuery() {
  const { isAuth } = useAuth();
  // Disabled for guests: the request would fail, and the error would stay in the cache after sign-in.
  const custom = useGetCustomSurveysOpenQuery({ enabled: !!isAuth });
  const visits = useUserCarsMaintenancesQuery();
  // Telematics cars have no surveys.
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
