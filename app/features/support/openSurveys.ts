import { useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { useMemo } from 'react';

import { CustomSurveyResponseTriggerTypeEnum, SurveyResponseTypeEnum } from '@/api/forms/enumerations';
import type { OpenSurvey } from '@/api/forms/surveyRecords';
import type { LSServiceHistoryItem } from '@/api/garage/serviceRecords';
import { RATED_VISIT_TYPE, useUserCarsMaintenancesQuery } from '@/features/garage/serviceVisitQueries';
import { CsiStatusIdEnum } from '@/features/maintenance/csiStatus';
import { useAuth } from '@/services/auth/useAuth';
import { SurveysApi } from '@/services/backend/registry/forms';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { readList } from '@/services/query/answers';

/** A survey that waits for the user; those about a visit or a car are made here, not by the backend. */
export interface OpenSurveyItem extends OpenSurvey {
  createdAt?: string;
  updatedAt?: string;
  /** Work order of the visit that is rated. */
  wid?: number;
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
      triggerType: CustomSurveyResponseTriggerTypeEnum.Date,
      createdAt: '',
      updatedAt: '',
      wid: WorkOrderId,
    }));

/** Every survey that waits for the user. */
export function useGetAllOpenSurveysQuery() {
  const { isAuth } = useAuth();
  // Refused to guests; a refusal would stay in the cache when they sign in.
  const custom = useGetCustomSurveysOpenQuery({ enabled: !!isAuth });
  const visits = useUserCarsMaintenancesQuery();
  // The surveys about a bought car join here once the garage has its list of cars.
  const data = useMemo<OpenSurveyItem[]>(
    () => [...(custom.data ?? []), ...getSurveysOpenCsi(visits.data)],
    [custom.data, visits.data],
  );
  return {
    data,
    areSurveysOpenLoading: custom.isLoading,
    areCarsLoading: visits.isLoading,
    refetchSurveysOpen: custom.refetch,
    refetchUserMaintenances: visits.refetch,
  };
}
