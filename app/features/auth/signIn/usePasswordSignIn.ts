import { type DefaultValues, useForm } from 'react-hook-form';

import type { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import type { IdentityLoginResult } from '@/services/auth/identity/identityTypes';
import type { AuthServiceEnum } from '@/services/auth/signIn/AuthServiceEnum';
import { useComplexLoginHandler } from '@/services/auth/signIn/useComplexLoginHandler';
import { useStoredCredentialsHelper } from '@/services/auth/signIn/useStoredCredentialsHelper';
import { useSend } from '@/ui/kit/requests/useSend';

interface SignInMeans<Values> {
  defaultValues: DefaultValues<Values>;
  /** The field that tells who signs in. */
  userField: keyof Values;
  /** Where the device keeps the credentials. */
  service: AuthServiceEnum;
  event: AnalyticsAuthEnum;
  logIn: (
    values: Values,
    flow: { loginChallengeId: string; flowId: string },
    signal: AbortSignal,
  ) => Promise<{ data: IdentityLoginResult }>;
}

/** A form that signs in with a password. It offers the credentials that the last sign-in has left on the device. */
export function usePasswordSignIn<Values extends { password: string }>({
  defaultValues,
  userField,
  service,
  event,
  logIn,
}: SignInMeans<Values>) {
  const form = useForm<Values>({ mode: 'onTouched', defaultValues });
  const saveCredentials = useStoredCredentialsHelper(service, (user, password) =>
    form.reset({ ...form.getValues(), [userField]: user, password }, { keepDefaultValues: true }),
  );
  const { loginChallengeQuery, loginFlowQuery, handler } = useComplexLoginHandler<Values>(
    async (values, loginChallengeId, flowId, signal) => {
      const answer = await logIn(values, { loginChallengeId, flowId }, signal);
      void trackAnalyticsEvent(event);
      void saveCredentials(String(values[userField]), values.password);
      return answer;
    },
    form.setError,
  );
  const { send: signIn } = useSend(handler);

  return {
    ...form,
    isBusy: form.formState.isSubmitting || loginChallengeQuery.isLoading || loginFlowQuery.isLoading,
    /** Before the challenge and the flow have come it waits for them. */
    submit: () => void form.handleSubmit(signIn)(),
  };
}
