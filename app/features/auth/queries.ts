/*
 * Loads the data policies and records the user's acceptance of them. The list query keeps only
 * unaccepted policies, and a successful acceptance refreshes the list for the same types, so
 * accepted ones drop out of it. For that, the query and the mutation must build their keys from
 * the same `types`.
 */
import { useMutation, useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query';

import { DataPolicyTypeEnum } from '@/api/users/enumerations';
import type { DataPolicyResponse, UserDataPolicyResponse } from '@/api/users/PersonalDataPolicyApi';
import { PersonalDataPolicyApi } from '@/services/backend/registry/users';
import { refreshQueries } from '@/services/query/refreshQueries';
import { readList, readRecord } from '@/services/query/responses';

export type PolicyTypes = DataPolicyTypeEnum | readonly DataPolicyTypeEnum[];

/**
 * The enum values are strings, so a string means a single type.
 */
const toList = (types: PolicyTypes) => (typeof types === 'string' ? [types] : types);

/**
 * The order of the types counts: the same types in another order make a separate cache entry.
 * Without types, the key is the prefix for single policies.
 */
export const getPoliciesQueryKey = (types: readonly DataPolicyTypeEnum[] = []) => ['policy', types] as const;

/** Users must accept these to use the app. */
export const policyRequiredTypes: readonly DataPolicyTypeEnum[] = [
  DataPolicyTypeEnum.Privacy,
  DataPolicyTypeEnum.Community,
  DataPolicyTypeEnum.Bonuses,
  DataPolicyTypeEnum.Mobile,
];

/** The policies of these types that the user has not accepted yet. */
export function useDataPolicyQuery(
  types: PolicyTypes,
  options?: Partial<UseQueryOptions<UserDataPolicyResponse[]>>,
) {
  const list = toList(types);
  return useQuery<UserDataPolicyResponse[]>({
    queryKey: getPoliciesQueryKey(list),
    // The filter runs before caching, so the cache never holds accepted policies from this
    // request.
    queryFn: async () => {
      // The spread turns the readonly list into a mutable array.
      const policies = readList(await PersonalDataPolicyApi.dataPolicyControllerFindMany([...list]));
      return policies.filter(({ dateReading }) => !dateReading);
    },
    staleTime: 15 * 60_000,
    ...options,
  });
}

export function usePolicyQuery(policyId: string, options?: Partial<UseQueryOptions<DataPolicyResponse>>) {
  return useQuery<DataPolicyResponse>({
    queryKey: [...getPoliciesQueryKey(), policyId],
    queryFn: async () => readRecord(await PersonalDataPolicyApi.dataPolicyControllerGetOne(policyId)),
    ...options,
  });
}

/** After an error, some of the policies may be accepted. Accepting them again is harmless. */
export function useAcceptPolicies(types: PolicyTypes) {
  const client = useQueryClient();
  return useMutation({
    mutationFn: async (policyIds: string[]) => {
      const save = (id: string) => PersonalDataPolicyApi.dataPolicyControllerSaveHistory(id);
      // Waits for every request even if one fails, so no save is still running when the mutation
      // reports its result.
      const results = await Promise.allSettled(policyIds.map(save));
      const failed = results.find((result) => result.status === 'rejected');
      // Throws the first failure in the order of `policyIds`, not of time. The refresh below is
      // then skipped.
      if (failed) throw failed.reason;
      // Awaited, so the mutation stays pending until the refresh is done.
      await refreshQueries(client, [getPoliciesQueryKey(toList(types))]);
    },
  });
}
