import { type QueryKey, queryOptions, useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { readRecord } from '@/services/query/responses';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import type { VerificationFlowInfo } from '../identity/identityTypes';
import { IDPClientApi } from '../identity/IDPClientApi';
import { getLoginChallenge } from '../tokens/finalUrl';

const { SENT_CODE } = GeneralStorageKeysEnum;
const MINUTE_MS = 60_000;

type Options<Value> = Partial<UseQueryOptions<Value>>;

/** Its `id` is sent with the form. */
export type IdentityFlow = Awaited<ReturnType<typeof IDPClientApi.createLoginFlow>>['data'];
export type SignUpFlow = Awaited<ReturnType<typeof IDPClientApi.createSignUpFlow>>['data'];

export const getLoginChallengeQueryKey = (): QueryKey => ['auth', 'loginChallenge'];
export const getLoginFlowQueryKey = (): QueryKey => ['auth', 'loginFlow'];
export const getSignUpFlowQueryKey = (): QueryKey => ['auth', 'signUpFlow'];
export const getVerificationFlowQueryKey = (value: string, isPhoneChange: boolean): QueryKey =>
  isPhoneChange ? ['profile', 'phone-change', value] : ['auth', 'verification', value];

async function fetchLoginChallenge(): Promise<string> {
  const previousVerifier = storage.codeVerifier.get();
  const request = IDPClientApi.createLoginRequest();
  const verifier = storage.codeVerifier.get();
  try {
    return getLoginChallenge(await request);
  } catch (failure) {
    // The cached challenge stays in use and only works with its own code verifier, which the request has replaced.
    if (previousVerifier && storage.codeVerifier.get() === verifier)
      storage.codeVerifier.set(previousVerifier);
    throw failure;
  }
}

/**
 * Forms wait for these queries: offline they must fail at once instead of being paused. No retries: each would
 * replace the code verifier or send a second code.
 */
const awaitedByForm = { networkMode: 'always', retry: false } as const;

/** Each fetch also replaces the stored code verifier, which belongs to the challenge. */
export const loginChallengeQueryOptions = {
  queryKey: getLoginChallengeQueryKey(),
  queryFn: fetchLoginChallenge,
  staleTime: 4 * MINUTE_MS,
  ...awaitedByForm,
} as const;

export const loginFlowQueryOptions = {
  queryKey: getLoginFlowQueryKey(),
  queryFn: async () => (await IDPClientApi.createLoginFlow()).data,
  staleTime: 60 * MINUTE_MS,
  ...awaitedByForm,
} as const;

export const useLoginChallengeQuery = (options?: Options<string>) =>
  useQuery<string>({ ...loginChallengeQueryOptions, ...options });

export const useLoginFlowQuery = (options?: Options<IdentityFlow>) =>
  useQuery<IdentityFlow>({ ...loginFlowQueryOptions, ...options });

/** Compares two times of the server's clock: the device's clock may be wrong by hours. */
const getLifetimeMs = (issuedAt: string, expiresAt: string): number =>
  Math.max(0, Date.parse(expiresAt) - Date.parse(issuedAt)) || 0;

export const signUpFlowQueryOptions = {
  queryKey: getSignUpFlowQueryKey(),
  queryFn: async () => (await IDPClientApi.createSignUpFlow()).data,
  staleTime: ({ state: { data } }: { state: { data?: SignUpFlow } }) =>
    data ? Math.min(getLifetimeMs(data.issued_at, data.expires_at), 60 * MINUTE_MS) : 0,
  ...awaitedByForm,
} as const;

export const useSignUpFlowQuery = (options?: Options<SignUpFlow>) =>
  useQuery<SignUpFlow>({ ...signUpFlowQueryOptions, ...options });

interface SentCode {
  /** The user's id or the new phone. */
  value: string;
  flow: VerificationFlowInfo;
  /** Milliseconds since 1970. */
  receivedAt: number;
}

/** Stored, because users may close the app to read the code, and the service sends no new one within a minute. */
function readSentCode(value: string): SentCode | undefined {
  const sent = JSON.parse(storage.general.getString(SENT_CODE) ?? 'null') as SentCode | null;
  return sent?.value === value ? sent : undefined;
}

export const clearSentCode = (): void => storage.general.delete(SENT_CODE);

/**
 * Each fetch sends a code to the phone. So there is no `useQuery` hook, which could refetch automatically. `value`
 * is the new phone for a phone change, else the id of the user to verify.
 */
export const getVerificationFlowQueryOptions = (value: string, isPhoneChange: boolean) =>
  queryOptions<VerificationFlowInfo>({
    queryKey: getVerificationFlowQueryKey(value, isPhoneChange),
    queryFn: async () => {
      const response = isPhoneChange
        ? await IDPClientApi.postPhoneChangeRequest({ phone: value })
        : await IDPClientApi.createVerificationFlow({ userId: value });
      const flow = readRecord(response);
      if (!flow.flowId) throw new Error('No code was sent');
      storage.general.set(SENT_CODE, JSON.stringify({ value, flow, receivedAt: Date.now() }));
      return flow;
    },
    initialData: () => readSentCode(value)?.flow,
    initialDataUpdatedAt: () => readSentCode(value)?.receivedAt,
    staleTime: ({ state: { data } }) =>
      data ? Math.min(getLifetimeMs(data.issuedAt, data.expiresAt), 15 * MINUTE_MS) : 0,
    gcTime: 15 * MINUTE_MS,
    ...awaitedByForm,
  });
