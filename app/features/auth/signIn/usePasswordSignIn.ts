import { type DefaultValues, useForm } from 'react-hook-form';

import type { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import type { IdentityLoginResult } from '@/services/auth/identity/identityTypes';
import type { AuthServiceEnum } from '@/services/auth/signIn/AuthServiceEnum';
import { useComplexLoginHandler } from '@/services/auth/signIn/useComplexLoginHandler';
import { useStoredCredentialsHelper } from '@/services/auth/signIn/useStoredCredentialsHelper';
import { useSend } from '@/ui/kit/requests/useSend';

interface PasswordSignInOptions<Values> {
  defaultValues: DefaultValues<Values>;
  /** The field with the phone or user name. */
  userField: keyof Values;
  /** Key of the credentials saved on the device. */
  service: AuthServiceEnum;
  event: AnalyticsAuthEnum;
  logIn: (
    values: Values,
    flow: { loginChallengeId: string; flowId: string },
    signal: AbortSignal,
  ) => Promise<{ data: IdentityLoginResult }>;
}

/** A form for a sign-in with a password. Offers the credentials that were saved on the device by the last sign-in. */
export function usePasswordSignIn<Values extends { password: string }>({
  defaultValues,
  userField,
  service,
  event,
  logIn,
}: PasswordSignInOptions<Values>) {
  const form = useForm<Values>({ mode: 'onTouched', defaultValues });
  const saveCredentials = useStoredCredentialsHelper(service, (user, password) =>
    form.reset({ ...form.getValues(), [userField]: user, password }, { keepDefaultValues: true }),
  );
  const { loginChallengeQuery, loginFlowQuery, handler } = useComplexLoginHandler<Values>(
    async (values, loginChallengeId, flowId, signal) => {
      const response = await logIn(values, { loginChallengeId, flowId }, signal);
      void trackAnalyticsEvent(event);
      void saveCredentials(String(values[userField]), values.password);
      return response;
    },
    form.setError,
  );
  const { send: signIn } = useSend(handler);

  return {
    ...form,
    isBusy: form.formState.isSubmitting || loginChallengeQuery.isLoading || loginFlowQuery.isLoading,
    /** Waits for the login challenge and flow if they are still loading. */
    submit: () => void form.handleSubmit(signIn)(),
  };
}
