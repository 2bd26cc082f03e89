import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import { UserJobLogStatusEnum, UserJobStatusEnum, type UserJobTypeEnum } from '@/api/users/enumerations';
import type { UserJobLogResponse, UserJobResponse } from '@/api/users/jobRecords';
import type { ByVin } from '@/features/cars/ClientCar';
import { JobsApi } from '@/services/backend/registry/users';
import { pagesOf } from '@/services/query/pagesOf';
import type { PagedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readRecord } from '@/services/query/responses';

/** Job type → id of the car's running job. */
export type RunningJobs = Partial<Record<UserJobTypeEnum, string>>;

export const BASE_JOB_FILTERS: readonly UserJobLogStatusEnum[] = Object.values(UserJobLogStatusEnum);
export const JOBS_DEFAULT_REFETCH_TIME = 5000;
const PAGE_SIZE = 10;

export const getJobByIdQueryKey = (jobId: string) => ['jobs', 'detail', jobId] as const;
export const getBaseJobItemsCheckQueryKey = () => ['jobs', 'check'] as const;

/** Polls a job until it is completed. Also polls stopped jobs, because they can be continued. */
export const useJobByIdQuery = (jobId: string, options?: QueryOverrides<UserJobResponse>) =>
  useQuery<UserJobResponse>({
    queryKey: getJobByIdQueryKey(jobId),
    queryFn: async () => readRecord(await JobsApi.userJobControllerFind(jobId)),
    ...options,
    refetchInterval: ({ state }) =>
      state.data?.status !== UserJobStatusEnum.Completed && JOBS_DEFAULT_REFETCH_TIME,
  });

/** Loads the running jobs of several cars in one request. Only the keys of `vins` are used. */
export const useJobItemsCheckQuery = (vins: ByVin<unknown>, options?: QueryOverrides<ByVin<RunningJobs>>) =>
  useQuery({
    queryKey: [...getBaseJobItemsCheckQueryKey(), vins],
    queryFn: async () => {
      const response = await JobsApi.userJobControllerCheckItems({ items: Object.keys(vins), isAll: false });
      const jobs: ByVin<RunningJobs> = {};
      for (const { vin, jobType, jobId } of readList(response)) (jobs[vin] ??= {})[jobType] ??= jobId;
      return jobs;
    },
    staleTime: 2 * 60_000,
    ...options,
  });

export const useJobLogsInfiniteQuery = (
  jobId: string,
  search: string,
  statuses: readonly UserJobLogStatusEnum[],
  options?: PagedQueryOverrides<PagedListResponse<UserJobLogResponse>>,
) =>
  useInfiniteQuery({
    queryKey: ['jobs', 'detail', 'logs', jobId, search, statuses],
    ...pagesOf((skip) =>
      JobsApi.userJobControllerFindManyLogs(jobId, PAGE_SIZE, skip, search, [...statuses]),
    ),
    refetchInterval: JOBS_DEFAULT_REFETCH_TIME,
    ...options,
  });

export const useJobsInfiniteQuery = (
  type?: UserJobTypeEnum,
  status?: UserJobStatusEnum,
  options?: PagedQueryOverrides<PagedListResponse<UserJobResponse>>,
) =>
  useInfiniteQuery({
    queryKey: ['jobs', 'list', type, status],
    ...pagesOf((skip) => JobsApi.userJobControllerFindMany(PAGE_SIZE, skip, type, status)),
    ...options,
  });
