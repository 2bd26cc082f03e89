import { useFormContext } from 'react-hook-form';

import { passwordValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { FormField } from '@/ui/kit/forms/FormField';

import { passwordFieldSettings } from './fieldSettings';

type NewPasswordFieldsProps = {
  /** For the second field. */
  onSubmitEditing?: () => void;
};

/** Needs a form context with the fields `password` and `passwordAgain`. */
export function NewPasswordFields({ onSubmitEditing }: NewPasswordFieldsProps) {
  const { errors: errorTexts, labels } = useLocale().translations.auth;
  const { control, getValues } = useFormContext<{ password: string; passwordAgain: string }>();
  return (
    <>
      <FormField
        control={control}
        name="password"
        rules={passwordValidationRule}
        label={labels.password}
        autoComplete="new-password"
        returnKeyType="next"
        testID="PASSWORD_INPUT"
        {...passwordFieldSettings}
      />
      <FormField
        control={control}
        name="passwordAgain"
        rules={{
          ...requiredValidationRule,
          validate: (value) => value === getValues('password') || errorTexts.byLabel.samePassword,
        }}
        label={labels.repeatPassword}
        autoComplete="new-password"
        testID="PASSWORD_AGAIN_INPUT"
        onSubmitEditing={onSubmitEditing}
        {...passwordFieldSettings}
      />
    </>
  );
}
