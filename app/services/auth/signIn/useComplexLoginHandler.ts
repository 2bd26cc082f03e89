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
import { IDENTITY_TIME_LIMIT } from '../identity/identityTimeLimit';
import type { IdentityLoginResult } from '../identity/identityTypes';
import { IDPClientApi } from '../identity/IDPClientApi';
import { getAuthorizationCode } from '../tokens/finalAddress';

/** Sends the password login with the challenge and the flow's id. */
type CompleteLoginFlow<Values> = (
  values: Values,
  challenge: string,
  flowId: string,
  signal: AbortSignal,
) => Promise<{ data: IdentityLoginResult }>;

interface QueryRecipe<Value> {
  queryKey: QueryKey;
  queryFn: () => Promise<Value>;
  staleTime: number;
}

/** The cached value while it is fresh, else a new one; the old one when there is no new one. */
async function getFresh<Value>(client: QueryClient, recipe: QueryRecipe<Value>): Promise<Value> {
  try {
    return await client.fetchQuery(recipe);
  } catch (failure) {
    const old = client.getQueryData<Value>(recipe.queryKey);
    if (old === undefined) throw failure;
    aLogger.debugError(failure);
    return old;
  }
}

/**
 * Carries a sign-in from the form to the authorization code and on. A refused first attempt is
 * repeated once with everything new: an old identity session or challenge refuses good passwords too. Whoever
 * leaves the form meanwhile does not sign in any more.
 */
export function useComplexLoginHandler<Values extends FieldValues>(
  completeLoginFlow: CompleteLoginFlow<Values>,
  setError: UseFormSetError<Values>,
) {
  const client = useQueryClient();
  const handleLogin = useHandleLogin();
  // Fetched below only: each fetch of the challenge replaces the code verifier.
  const loginChallengeQuery = useLoginChallengeQuery({ enabled: false });
  const loginFlowQuery = useLoginFlowQuery({ enabled: false });

  const visit = useRef<AbortController>(undefined);
  useEffect(() => {
    const thisVisit = new AbortController();
    visit.current = thisVisit;
    return () => thisVisit.abort();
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

  /** The code and state of the accepted sign-in; nothing when the phone must be verified first. */
  const authorize = async (values: Values, signal: AbortSignal) => {
    const result = await logIn(values, signal);
    client.removeQueries({ queryKey: getLoginChallengeQueryKey() });
    client.removeQueries({ queryKey: getLoginFlowQueryKey() });
    if ('userId' in result) {
      const { isRegistration, userId } = result;
      navigateTo('PhoneVerification', { type: 'login', isRegistration, userId });
      return undefined;
    }
    const answer = await axios.get<unknown>(result.url, {
      headers: { [SESSION_TOKEN_HEADER_KEY]: result.sessionToken },
      withCredentials: true,
      timeout: IDENTITY_TIME_LIMIT,
      signal,
    });
    return getAuthorizationCode(answer);
  };

  const handler = async (values: Values): Promise<void> => {
    const { signal } = visit.current!;
    const previousSession = storage.sessionToken.get();
    try {
      const grant = await authorize(values, signal);
      if (grant) await handleLogin(grant, signal);
    } catch (failure) {
      aLogger.debugError(failure);
      if (signal.aborted) {
        // Only a session that came of it is ended: the sign-in can be opened above one of the user's, and the
        // cookies, which would go too, belong to the challenge that the next try uses.
        const session = storage.sessionToken.get();
        if (session && session !== previousSession) await IDPClientApi.logout().catch(() => undefined);
        return;
      }
      showFormErrors(getLoginFormErrors(failure), values, setError);
    }
  };

  return { loginChallengeQuery, loginFlowQuery, handler };
}
