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
import { LegacyController } from '@/ui/kit/forms/LegacyController';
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

  const settings = {
    lastName: { ...nameFieldSettings, label: `${profile.lastName}*`, autoComplete: 'family-name' },
    firstName: { ...nameFieldSettings, label: `${profile.name}*`, autoComplete: 'given-name' },
    patronymic: { ...nameFieldSettings, label: `${profile.middleName}*`, autoComplete: 'additional-name' },
    phone: { ...phoneFieldSettings, label: `${profile.phone}*`, autoComplete: 'tel' },
    email: {
      label: profile.email,
      rules: emailOptionalValidationRule,
      keyboardType: 'email-address',
      autoComplete: 'email',
      autoCorrect: false,
      returnKeyType: 'next',
    },
    licensePlate: { ...plateField, label: `${myGarage.licensePlate}*`, rules: licensePlateValidationRule },
    vin: {
      label: calculatorTO.modelsStep.vinPlaceholder,
      rules: lengthValidationRule(VIN_LENGTH),
      autoCapitalize: 'characters',
    },
  } as const;

  return (
    <StepPage
      button={{ disabled: !agree || FIELDS.some((name) => errors[name]), onPress: setNextStep }}
      foot={
        <Checkbox
          label={calculatorTO.contactsStep.agree}
          value={agree}
          onChange={(isTicked) => change({ agree: isTicked })}
        />
      }
    >
      {FIELDS.map((name) => (
        <LegacyController
          key={name}
          {...settings[name]}
          control={control}
          name={name}
          error={errors[name]?.message}
        />
      ))}
    </StepPage>
  );
}
