import { type QueryKey, queryOptions, useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { readRecord } from '@/services/query/responses';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import type { VerificationFlowInfo } from '../identity/identityTypes';
import { IDPClientApi } from '../identity/IDPClientApi';
import { getLoginChallenge } from '../tokens/finalAddress';

const { SENT_CODE } = GeneralStorageKeysEnum;
const MINUTE = 60_000;

type Options<Value> = Partial<UseQueryOptions<Value>>;

/** The record of a native flow; the id is sent back with the form. */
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
    // The former challenge stays in use, and its code can be exchanged with its own verifier only.
    if (previousVerifier && storage.codeVerifier.get() === verifier)
      storage.codeVerifier.set(previousVerifier);
    throw failure;
  }
}

/**
 * A form that waits for these must fail without a network, not stand still until it returns; and another try
 * would use up a verifier or send a second code.
 */
const awaitedByForm = { networkMode: 'always', retry: false } as const;

/** The challenge belongs to the stored code verifier: both are renewed together. */
export const loginChallengeQueryOptions = {
  queryKey: getLoginChallengeQueryKey(),
  queryFn: fetchLoginChallenge,
  staleTime: 4 * MINUTE,
  ...awaitedByForm,
} as const;

export const loginFlowQueryOptions = {
  queryKey: getLoginFlowQueryKey(),
  queryFn: async () => (await IDPClientApi.createLoginFlow()).data,
  staleTime: 60 * MINUTE,
  ...awaitedByForm,
} as const;

export const useLoginChallengeQuery = (options?: Options<string>) =>
  useQuery<string>({ ...loginChallengeQueryOptions, ...options });

export const useLoginFlowQuery = (options?: Options<IdentityFlow>) =>
  useQuery<IdentityFlow>({ ...loginFlowQueryOptions, ...options });

/** Milliseconds between two moments of the service's clock; the device's own may be wrong by hours. */
const getLife = (issuedAt: string, expiresAt: string): number =>
  Math.max(0, Date.parse(expiresAt) - Date.parse(issuedAt)) || 0;

export const signUpFlowQueryOptions = {
  queryKey: getSignUpFlowQueryKey(),
  queryFn: async () => (await IDPClientApi.createSignUpFlow()).data,
  staleTime: ({ state: { data } }: { state: { data?: SignUpFlow } }) =>
    data ? Math.min(getLife(data.issued_at, data.expires_at), 60 * MINUTE) : 0,
  ...awaitedByForm,
} as const;

export const useSignUpFlowQuery = (options?: Options<SignUpFlow>) =>
  useQuery<SignUpFlow>({ ...signUpFlowQueryOptions, ...options });

interface SentCode {
  /** The user's id or new phone. */
  value: string;
  flow: VerificationFlowInfo;
  /** Milliseconds since 1970. */
  receivedAt: number;
}

/** Users close the app to read the message, and the service sends no other code within a minute. */
function readSentCode(value: string): SentCode | undefined {
  const sent = JSON.parse(storage.general.getString(SENT_CODE) ?? 'null') as SentCode | null;
  return sent?.value === value ? sent : undefined;
}

export const clearSentCode = (): void => storage.general.delete(SENT_CODE);

/**
 * Every fetch sends a code to the phone, hence no hook: a watched query could fetch by itself. `value` is
 * the new phone for a phone change, else the id of the user to verify.
 */
export const getVerificationFlowQueryOptions = (value: string, isPhoneChange: boolean) =>
  queryOptions<VerificationFlowInfo>({
    queryKey: getVerificationFlowQueryKey(value, isPhoneChange),
    queryFn: async () => {
      const answer = isPhoneChange
        ? await IDPClientApi.postPhoneChangeRequest({ phone: value })
        : await IDPClientApi.createVerificationFlow({ userId: value });
      const flow = readRecord(answer);
      if (!flow.flowId) throw new Error('No code was sent');
      storage.general.set(SENT_CODE, JSON.stringify({ value, flow, receivedAt: Date.now() }));
      return flow;
    },
    initialData: () => readSentCode(value)?.flow,
    initialDataUpdatedAt: () => readSentCode(value)?.receivedAt,
    staleTime: ({ state: { data } }) =>
      data ? Math.min(getLife(data.issuedAt, data.expiresAt), 15 * MINUTE) : 0,
    gcTime: 15 * MINUTE,
    ...awaitedByForm,
  });
