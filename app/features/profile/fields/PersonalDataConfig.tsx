/*
 * Renders the personal fields that the identity and users services store, from username to birth
 * date. Each field registers by name in the parent form, which owns the values, the validation and
 * the saving. The text inputs share settings that lead from one to the next with the return key,
 * while gender and birth date use controls that translate between the form's value and their own.
 */
import { StyleSheet, View } from 'react-native';

import { ProfileUpdateDtoGenderEnum } from '@/api/users/enumerations';
import { FieldInputWithAvailabilityCheck } from '@/features/auth/signIn/FieldInputWithAvailabilityCheck';
import { useAuth } from '@/services/auth/useAuth';
import { emailOptionalValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { RadioGroup } from '@/ui/kit/choices/RadioGroup';
import { focusNextField } from '@/ui/kit/forms/focus/focusNextField';
import { FormField } from '@/ui/kit/forms/FormField';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { Datepicker } from '@/ui/kit/pickers/Datepicker';
import { usernameRegExp } from '@/ui/text/textLinks';

import { MAX_BIRTHDATE, readBirthDate, writeBirthDate } from './birthDate';
import type { PersonalValues } from './personalValues';

/**
 * `submit` raises the submit event without blurring the input, so the keyboard stays open while
 * `focusNextField` moves the focus. `as const` keeps the literal types that the input's props
 * require; plain strings would not type-check.
 */
export const nextFieldSettings = {
  returnKeyType: 'next',
  submitBehavior: 'submit',
  onSubmitEditing: focusNextField,
} as const;

/**
 * Capitalizes each word, which suits names. The username and the email turn capitalization off
 * instead.
 */
const nameSettings = { ...nextFieldSettings, autoCapitalize: 'words' } as const;

/** Needs a parent form with `PersonalValues`. */
export function PersonalDataConfig() {
  const { auth, profile } = useLocale().translations;
  const { userData } = useAuth();
  const { invalidUsername, usernameNotAvailable } = auth.errors.byLabel;

  // Built during rendering, as the labels depend on the current language.
  const genders = [
    { value: ProfileUpdateDtoGenderEnum.Male, label: profile.male },
    { value: ProfileUpdateDtoGenderEnum.Female, label: profile.female },
  ];

  // `aboutMe` does not take `nextFieldSettings`: its return key reads "done" and does not move on
  // to another field. Gender may be null, and then neither option is active. The birth date is a
  // string in the form but a day in the picker: choosing 17 May 1990 stores
  // `1990-05-17T00:00:00.000Z`, and `readBirthDate` turns that back into the same local day. A
  // null date skips the conversion.
  return (
    <View>
      <FieldInputWithAvailabilityCheck<PersonalValues>
        {...nextFieldSettings}
        fieldName="username"
        mode="username"
        label={auth.labels.username}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        rules={{
          ...requiredValidationRule,
          // A match gives true, which passes. Otherwise `||` returns the message, and
          // react-hook-form takes a returned string as the error text. It comes on top of the
          // required rule spread above, which must not be lost when this object changes.
          validate: (value) => usernameRegExp.test(String(value)) || invalidUsername,
        }}
        currentValue={userData?.ext?.username}
        cannotUseError={usernameNotAvailable}
      />
      <FormField
        {...nameSettings}
        name="firstName"
        label={profile.name}
        autoComplete="name-given"
        testID="NAME_INPUT"
      />
      <FormField {...nameSettings} name="lastName" label={profile.lastName} autoComplete="name-family" />
      <FormField {...nameSettings} name="middleName" label={profile.middleName} autoComplete="name-middle" />
      <FormField
        {...nextFieldSettings}
        name="email"
        label={profile.email}
        autoCapitalize="none"
        autoComplete="email"
        rules={emailOptionalValidationRule}
      />
      <FormField<PersonalValues, 'aboutMe'>
        name="aboutMe"
        label={profile.setup.aboutMe}
        autoCorrect
        returnKeyType="done"
        component={(field) => <Textarea {...field} />}
      />
      <FormField<PersonalValues, 'gender'>
        name="gender"
        label={profile.gender}
        component={({ label, value, onChange }) => (
          <RadioGroup
            isRow
            label={label}
            options={genders}
            value={value}
            getIsActive={(gender) => gender === value}
            containerStyle={styles.gender}
            onChange={onChange}
          />
        )}
      />
      <FormField<PersonalValues, 'birthDate'>
        name="birthDate"
        label={profile.dateOfBirth}
        renderControl={({ value, onChange, accessibilityLabelledBy }) => (
          <Datepicker
            accessibilityLabelledBy={accessibilityLabelledBy}
            value={value && readBirthDate(value)}
            maximumDate={MAX_BIRTHDATE}
            testID="BIRTH_DATE"
            onChange={(day: Date) => onChange?.(writeBirthDate(day))}
          />
        )}
      />
    </View>
  );
}

/**
 * Spacing for the gender options, which are laid out in a row.
 */
const styles = StyleSheet.create({ gender: { marginTop: 28, marginBottom: 16 } });
