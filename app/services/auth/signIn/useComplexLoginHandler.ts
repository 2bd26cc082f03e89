import { type QueryClient, type QueryKey, useQueryClient } from '@tanstack/react-query';
import axios from 'axios';
import { useEffect, useRef } from 'react';
import type { FieldValues, UseFormSetError } from 'react-hook-form';

import { navigateTo } from '@/navigation/navigationRef';
import { SESSION_TOKEN_HEADER_KEY } from '@/services/constants/protocol';
import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

import { getLoginFormErrors, showFormErrors } from './loginErrors';
import {
  getLoginChallengeQueryKey,
  getLoginFlowQueryKey,
  loginChallengeQueryOptions,
  loginFlowQueryOptions,
  useLoginChallengeQuery,
  useLoginFlowQuery,
} from './loginQueries';
import { useHandleLogin } from './useHandleLogin';
import { IDENTITY_TIMEOUT_MS } from '../identity/identityTimeout';
import type { IdentityLoginResult } from '../identity/identityTypes';
import { IDPClientApi } from '../identity/IDPClientApi';
import { getAuthorizationCode } from '../tokens/finalUrl';

type CompleteLoginFlow<Values> = (
  values: Values,
  challenge: string,
  flowId: string,
  signal: AbortSignal,
) => Promise<{ data: IdentityLoginResult }>;

interface FetchOptions<Value> {
  queryKey: QueryKey;
  queryFn: () => Promise<Value>;
  staleTime: number;
}

/** Returns the cached value while it is fresh, else a new one. If that fetch fails, returns the stale value. */
async function getFresh<Value>(client: QueryClient, options: FetchOptions<Value>): Promise<Value> {
  try {
    return await client.fetchQuery(options);
  } catch (failure) {
    const stale = client.getQueryData<Value>(options.queryKey);
    if (stale === undefined) throw failure;
    aLogger.debugError(failure);
    return stale;
  }
}

/**
 * Signs in with the values of a form. A failed first attempt is repeated once with a new challenge and flow: an old
 * identity session or challenge makes the service reject correct passwords. Unmounting the form aborts the sign-in.
 */
export function useComplexLoginHandler<Values extends FieldValues>(
  completeLoginFlow: CompleteLoginFlow<Values>,
  setError: UseFormSetError<Values>,
) {
  const client = useQueryClient();
  const handleLogin = useHandleLogin();
  // Disabled, fetched only below: each fetch of the challenge replaces the code verifier.
  const loginChallengeQuery = useLoginChallengeQuery({ enabled: false });
  const loginFlowQuery = useLoginFlowQuery({ enabled: false });

  const abort = useRef<AbortController>(undefined);
  useEffect(() => {
    const controller = new AbortController();
    abort.current = controller;
    return () => controller.abort();
  }, []);

  useEffect(() => {
    void client.prefetchQuery(loginChallengeQueryOptions);
    void client.prefetchQuery(loginFlowQueryOptions);
  }, [client]);

  const logIn = async (values: Values, signal: AbortSignal): Promise<IdentityLoginResult> => {
    const challenge = await getFresh(client, loginChallengeQueryOptions);
    const flow = await getFresh(client, loginFlowQueryOptions);
    try {
      return (await completeLoginFlow(values, challenge, flow.id, signal)).data;
    } catch (failure) {
      if (signal.aborted) throw failure;
      aLogger.debugError(failure);
      await IDPClientApi.logout().catch(() => undefined);
      const newChallenge = await getFresh(client, { ...loginChallengeQueryOptions, staleTime: 0 });
      const newFlow = await getFresh(client, { ...loginFlowQueryOptions, staleTime: 0 });
      return (await completeLoginFlow(values, newChallenge, newFlow.id, signal)).data;
    }
  };

  /** Returns the authorization code and state, or undefined if the phone must be verified first. */
  const authorize = async (values: Values, signal: AbortSignal) => {
    const result = await logIn(values, signal);
    client.removeQueries({ queryKey: getLoginChallengeQueryKey() });
    client.removeQueries({ queryKey: getLoginFlowQueryKey() });
    if ('userId' in result) {
      const { isRegistration, userId } = result;
      navigateTo('PhoneVerification', { type: 'login', isRegistration, userId });
      return undefined;
    }
    const response = await axios.get<unknown>(result.url, {
      headers: { [SESSION_TOKEN_HEADER_KEY]: result.sessionToken },
      withCredentials: true,
      timeout: IDENTITY_TIMEOUT_MS,
      signal,
    });
    return getAuthorizationCode(response);
  };

  const handler = async (values: Values): Promise<void> => {
    const { signal } = abort.current!;
    const previousSession = storage.sessionToken.get();
    try {
      const grant = await authorize(values, signal);
      if (grant) await handleLogin(grant, () => signal.aborted);
    } catch (failure) {
      aLogger.debugError(failure);
      if (signal.aborted) {
        // Log out only if this attempt has created a session: the form can be open while a user is signed in. Logging
        // out also deletes the cookies, which the next attempt needs for the cached challenge.
        const session = storage.sessionToken.get();
        if (session && session !== previousSession) await IDPClientApi.logout().catch(() => undefined);
        return;
      }
      showFormErrors(getLoginFormErrors(failure), values, setError);
    }
  };

  return { loginChallengeQuery, loginFlowQuery, handler };
}
