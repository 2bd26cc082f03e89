/*
 * Renders the support request form and keeps its values in one react-hook-form instance. The
 * sender's details are prefilled from the signed-in user, and the topic from the `topic` prop. The
 * chosen topic is watched because it decides whether a free-text subject is shown and required.
 * Nothing leaves the component until the button runs `handleSubmit`, which validates the values
 * and hands them to `onSubmit`. The parent does the sending and reports its progress back through
 * `isSending`.
 */
import { useForm, useWatch } from 'react-hook-form';

import { useAuth } from '@/services/auth/useAuth';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { ConsentField } from '@/ui/kit/forms/ConsentField';
import { emailFieldSettings } from '@/ui/kit/forms/emailFieldSettings';
import { FormField } from '@/ui/kit/forms/FormField';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import type { SupportForm } from './sendSupportRequest';
import { DEFAULT_ZAVOZ_SUPPORT_TOPICS, ZavozTelematicsSupportTopicsEnum } from '../frame/supportTopics';

const { Other } = ZavozTelematicsSupportTopicsEnum;

interface SupportFieldsProps {
  topic?: ZavozTelematicsSupportTopicsEnum;
  isSending: boolean;
  /**
   * Failures have to be handled by the parent, because the promise that comes back from the submit
   * is discarded here.
   */
  onSubmit: (values: SupportForm) => unknown;
}

export function SupportFields({ topic, isSending, onSubmit }: SupportFieldsProps) {
  const { about, arvel, carService, profile, telematics } = useLocale().translations;
  const user = useAuth().userData?.ext;
  // The default values are taken at the first render, so a later change of `topic` or of the user
  // data does not reach the fields.
  const { control, formState, handleSubmit, resetField, trigger } = useForm<SupportForm>({
    mode: 'onTouched',
    defaultValues: {
      lastName: user?.last_name ?? '',
      firstName: user?.first_name ?? '',
      middleName: user?.middle_name ?? '',
      email: user?.email ?? '',
      subjectType: topic ?? null,
      subject: '',
      text: '',
      agree: false,
    },
  });
  const subjectType = useWatch({ control, name: 'subjectType' });

  // `as const` keeps the names as literal types, so that they are accepted as keys of
  // `SupportForm`. The last and middle names have no rule and may stay empty. Each entry is spread
  // after the shared props of the field, so its own settings win over them.
  const senderFields = [
    { name: 'lastName', label: profile.lastName, autoComplete: 'family-name' },
    {
      name: 'firstName',
      hasStar: true,
      label: profile.name,
      autoComplete: 'given-name',
      rules: requiredValidationRule,
    },
    { name: 'middleName', label: profile.middleName, autoComplete: 'additional-name' },
    {
      name: 'email',
      hasStar: true,
      label: profile.email,
      rules: requiredValidationRule,
      ...emailFieldSettings,
    },
  ] as const;

  // Reading `formState.isValid` during the render subscribes the component to it, so the button
  // follows the validity of the form. It is also disabled while sending, which keeps a second tap
  // from submitting again.
  return (
    <>
      <Typography size={14} style={sharedLayoutStyles.mb8}>
        {telematics.support.hint}
      </Typography>
      {senderFields.map((field) => (
        <FormField
          key={field.name}
          control={control}
          autoCapitalize="words"
          returnKeyType="next"
          {...field}
        />
      ))}
      <FormField
        hasStar
        control={control}
        name="subjectType"
        rules={requiredValidationRule}
        label={about.topic}
        renderControl={(field) => (
          <Dropdown
            {...field}
            returnValue
            options={DEFAULT_ZAVOZ_SUPPORT_TOPICS}
            valueField="value"
            labelField="label"
          />
        )}
        onChange={() => {
          // Puts the subject back to its default, the empty string, and clears its error. Text
          // typed for "Other" is therefore gone after switching to another topic and back.
          resetField('subject');
          // A dropdown has no blur event, which would trigger the validation in the "onTouched" mode.
          void trigger('subjectType');
        }}
      />
      {subjectType === Other && (
        <FormField
          hasStar
          control={control}
          name="subject"
          rules={{
            // Passes for every topic but "Other", whatever the subject holds. For "Other", an
            // empty subject is falsy, so the message is returned and becomes the error of the
            // field.
            validate: (subject, values) =>
              values.subjectType !== Other || !!subject || carService.pleaseFillInRequestReason,
          }}
          label={about.topic}
          autoCapitalize="sentences"
          testID="SUBJECT_FIELD"
        />
      )}
      <FormField
        hasStar
        control={control}
        name="text"
        rules={requiredValidationRule}
        label={about.describeYourQuestion}
        testID="TEXT_AREA"
        component={(field) => <Textarea {...field} containerStyle={sharedLayoutStyles.mb24} />}
      />
      <ConsentField control={control} name="agree" testID="CHECKBOX" />
      <Spacer />
      <ButtonWithText
        text={arvel.sendRequest}
        isLoading={isSending}
        disabled={!formState.isValid || isSending}
        onPress={() => void handleSubmit((values) => onSubmit(values))()}
      />
    </>
  );
}
