import { useForm } from 'react-hook-form';
import { View } from 'react-native';

import { sendCrashFeedback } from '@/platform/crashReports';
import { restartApp } from '@/platform/restart';
import { useAuth } from '@/services/auth/useAuth';
import { emailOptionalValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { wait } from '@/services/utils/wait';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { emailFieldSettings } from '@/ui/kit/forms/emailFieldSettings';
import { FormField } from '@/ui/kit/forms/FormField';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { getFullName } from '@/ui/text/personNames';

import { useIsLocked } from './useIsLocked';

const SENDING_TIME_MS = 500;

interface ErrorBoundaryFormProps {
  eventId?: string;
  markSent: () => void;
}

export function ErrorBoundaryForm({ eventId = '', markSent }: ErrorBoundaryFormProps) {
  const { about, errorBoundary, profile } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  const { userData } = useAuth();
  const author = useIsLocked() ? null : userData;
  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: { name: getFullName(author), email: author?.ext?.email ?? '', comment: '' },
  });
  const { isSubmitting, isValid } = formState;

  const send = handleSubmit(async ({ name, email, comment }) => {
    sendCrashFeedback({ reportId: eventId, name, email, message: comment });
    // The crash service does not report when the feedback was sent, so wait before the app can restart.
    await wait(SENDING_TIME_MS);
    markSent();
    void showActionModal({
      title: errorBoundary.modalTitle,
      variant: 'success',
      isAboveLock: true,
      onClose: restartApp,
    });
  });

  return (
    <View style={sharedLayoutStyles.gap8}>
      <FormField
        control={control}
        name="name"
        label={profile.name}
        autoCapitalize="words"
        autoComplete="name"
        returnKeyType="next"
      />
      <FormField
        control={control}
        name="email"
        rules={emailOptionalValidationRule}
        label={profile.email}
        {...emailFieldSettings}
        returnKeyType="next"
      />
      <FormField
        hasStar
        control={control}
        name="comment"
        rules={requiredValidationRule}
        label={about.comment}
        component={(field) => <Textarea {...field} />}
      />
      <TypographicButton
        isDisabled={!isValid}
        isLoading={isSubmitting}
        style={{ marginTop: 30 }}
        onClick={() => void send()}
      >
        {about.send}
      </TypographicButton>
    </View>
  );
}
