/*
 * Loads the app configuration and shares it through one query definition.
 */
import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { ConfigApi } from '@/services/backend/registry/content';
import type { AppConfig } from '@/services/constants/appConfig';
import { readRecord } from '@/services/query/responses';

/**
 * For 30 minutes a newly mounted component gets the cached configuration without another request.
 */
const STALE_TIME_MS = 30 * 60 * 1000;

export const getAppConfigQueryKey = () => ['app', 'config'] as const;

/** Needs no sign-in. */
export async function fetchAppConfig(): Promise<AppConfig> {
  return readRecord(await ConfigApi.configControllerFind()) as AppConfig;
}

/** Also used for the prefetch at start-up, so that both share one cache entry. */
export const appConfigQuery = {
  queryKey: getAppConfigQueryKey(),
  queryFn: fetchAppConfig,
  staleTime: STALE_TIME_MS,
};

export function useAppConfigQuery<Selected = AppConfig>(
  options?: Partial<UseQueryOptions<AppConfig, Error, Selected, ReturnType<typeof getAppConfigQueryKey>>>,
) {
  // The caller's options come last and override the shared ones; a `select` changes the returned
  // `data`, not the cached entry.
  return useQuery({ ...appConfigQuery, ...options });
}
