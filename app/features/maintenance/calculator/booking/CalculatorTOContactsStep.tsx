import { useEffect } from 'react';
import { useFormState, useWatch } from 'react-hook-form';

import {
  emailOptionalValidationRule,
  lengthValidationRule,
  licensePlateValidationRule,
  VIN_LENGTH,
} from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { useLicencePlateField } from '@/services/utils/inputs';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { FormField } from '@/ui/kit/forms/FormField';
import { nameFieldSettings } from '@/ui/kit/forms/nameFieldSettings';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';

import { useCalculatorForm } from '../calculatorForm';
import { StepPage } from '../StepPage';
import type { StepProps } from '../steps';

const FIELDS = ['lastName', 'firstName', 'patronymic', 'phone', 'email', 'licensePlate', 'vin'] as const;

export function CalculatorTOContactsStep({ setNextStep }: StepProps) {
  const { calculatorTO, myGarage, profile } = useLocale().translations;
  const { control, change, trigger } = useCalculatorForm();
  const { errors } = useFormState({ control });
  const agree = useWatch({ control, name: 'agree' });
  const plateField = useLicencePlateField();
  useEffect(() => void trigger(FIELDS), [trigger]);

  const nameField = { ...nameFieldSettings, hasStar: true };
  const settings = {
    lastName: { ...nameField, label: profile.lastName, autoComplete: 'family-name' },
    firstName: { ...nameField, label: profile.name, autoComplete: 'given-name' },
    patronymic: { ...nameField, label: profile.middleName, autoComplete: 'additional-name' },
    phone: { ...phoneFieldSettings, label: profile.phone, hasStar: true },
    email: {
      label: profile.email,
      rules: emailOptionalValidationRule,
      keyboardType: 'email-address',
      autoComplete: 'email',
      autoCorrect: false,
      returnKeyType: 'next',
    },
    licensePlate: {
      ...plateField,
      label: myGarage.licensePlate,
      hasStar: true,
      rules: licensePlateValidationRule,
    },
    vin: {
      label: calculatorTO.modelsStep.vinPlaceholder,
      rules: lengthValidationRule(VIN_LENGTH),
      autoCapitalize: 'characters',
    },
  } as const;

  return (
    <StepPage
      button={{ disabled: !agree || FIELDS.some((name) => errors[name]), onPress: setNextStep }}
      footer={
        <Checkbox
          label={calculatorTO.contactsStep.agree}
          value={agree}
          onChange={(isTicked) => change({ agree: isTicked })}
        />
      }
    >
      {FIELDS.map((name) => (
        <FormField key={name} {...settings[name]} control={control} name={name} />
      ))}
    </StepPage>
  );
}
