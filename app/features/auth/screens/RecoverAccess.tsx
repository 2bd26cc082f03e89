import { useForm } from 'react-hook-form';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { getErrorBody } from '@/services/errors/apiErrorBody';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { readRecord } from '@/services/query/responses';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { FormField } from '@/ui/kit/forms/FormField';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';

import { isSubmittable } from '../signIn/isSubmittable';
import { PolicyLine } from '../signIn/PolicyLine';
import { SignInLayout } from '../signIn/SignInLayout';

/** First step after a forgotten password: finds the account by its phone. The next step is an SMS code. */
export function RecoverAccess() {
  const { errors: errorTexts, labels, recoverAccess, signup } = useLocale().translations.auth;
  const navigation = useAppNavigation();
  const { control, formState, handleSubmit, setError } = useForm({ defaultValues: { phone: '' } });
  const { isSubmitting } = formState;

  const explain = (failure: unknown) =>
    getErrorBody(failure)?.code === ErrorCodesEnum.RequiredDataLoadingFailed
      ? errorTexts.byLabel.userNotFound
      : getFailureText(failure);
  const { send: recover } = useSend(
    async ({ phone }: { phone: string }) => {
      const { userId } = readRecord(await IDPClientApi.requestRecoverAccess({ phone }));
      if (!userId) throw new Error('The response has no user id');
      return userId;
    },
    {
      onSuccess: (userId) => {
        // Do not send a code if the user has left the screen.
        if (!navigation.isFocused()) return;
        navigation.navigate('PhoneVerification', { type: 'recover-access', userId, isRegistration: false });
      },
      onFailure: (failure) => setError('root', { message: explain(failure) }),
    },
  );
  const submit = () => void handleSubmit(recover)();

  return (
    <SignInLayout heading={recoverAccess.title} testID="RECOVER_ACCESS">
      <Typography size={14} colorVariant="SecondaryText" style={sharedLayoutStyles.mb8}>
        {recoverAccess.description}
      </Typography>
      <FormField
        control={control}
        name="phone"
        label={labels.phone}
        onSubmitEditing={isSubmitting ? undefined : submit}
        {...phoneFieldSettings}
      />
      <RootErrorMessage control={control} size={12} />
      <PolicyLine buttonText={signup.sendCode} />
      <TypographicButton isLoading={isSubmitting} isDisabled={!isSubmittable(formState)} onClick={submit}>
        {signup.sendCode}
      </TypographicButton>
    </SignInLayout>
  );
}
