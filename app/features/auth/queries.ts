import { useMutation, useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query';

import { DataPolicyTypeEnum } from '@/api/users/enumerations';
import type { DataPolicyResponse, UserDataPolicyResponse } from '@/api/users/PersonalDataPolicyApi';
import { PersonalDataPolicyApi } from '@/services/backend/registry/users';
import { refreshQueries } from '@/services/query/refreshQueries';
import { readList, readRecord } from '@/services/query/responses';

/** One type or several: the same list of policies either way. */
export type PolicyTypes = DataPolicyTypeEnum | readonly DataPolicyTypeEnum[];

const toList = (types: PolicyTypes) => (typeof types === 'string' ? [types] : types);

export const getPoliciesQueryKey = (types: readonly DataPolicyTypeEnum[] = []) => ['policy', types] as const;

/** Nobody uses the app for long without having accepted these. */
export const policyRequiredTypes: readonly DataPolicyTypeEnum[] = [
  DataPolicyTypeEnum.Privacy,
  DataPolicyTypeEnum.Community,
  DataPolicyTypeEnum.Bonuses,
  DataPolicyTypeEnum.Mobile,
];

/** The policies of these types that the user has yet to accept. */
export function useDataPolicyQuery(
  types: PolicyTypes,
  options?: Partial<UseQueryOptions<UserDataPolicyResponse[]>>,
) {
  const list = toList(types);
  return useQuery<UserDataPolicyResponse[]>({
    queryKey: getPoliciesQueryKey(list),
    queryFn: async () => {
      const policies = readList(await PersonalDataPolicyApi.dataPolicyControllerFindMany([...list]));
      return policies.filter(({ dateReading }) => !dateReading);
    },
    staleTime: 15 * 60_000,
    ...options,
  });
}

/** The text of one policy. */
export function usePolicyQuery(policyId: string, options?: Partial<UseQueryOptions<DataPolicyResponse>>) {
  return useQuery<DataPolicyResponse>({
    queryKey: [...getPoliciesQueryKey(), policyId],
    queryFn: async () => readRecord(await PersonalDataPolicyApi.dataPolicyControllerGetOne(policyId)),
    ...options,
  });
}

/** Accepts policies of these types. Some may be accepted although the whole has failed; accepting twice does no harm. */
export function useAcceptPolicies(types: PolicyTypes) {
  const client = useQueryClient();
  return useMutation({
    mutationFn: async (policyIds: string[]) => {
      const save = (id: string) => PersonalDataPolicyApi.dataPolicyControllerSaveHistory(id);
      const answers = await Promise.allSettled(policyIds.map(save));
      const failed = answers.find((answer) => answer.status === 'rejected');
      if (failed) throw failed.reason;
      await refreshQueries(client, [getPoliciesQueryKey(toList(types))]);
    },
  });
}
