import { useEffect } from 'react';
import { useFormState, useWatch } from 'react-hook-form';

import {
  emailOptionalValidationRule,
  lengthValidationRule,
  licensePlateValidationRule,
  phoneValidationRule,
  requiredValidationRule,
} from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { useLicencePlateField } from '@/services/utils/inputs';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { PHONE_MASK } from '@/ui/kit/forms/phoneMask';

import { useCalculatorForm } from '../calculatorForm';
import { StepPage } from '../StepPage';
import type { StepProps } from '../steps';

const FIELDS = ['lastName', 'firstName', 'patronymic', 'phone', 'email', 'licensePlate', 'vin'] as const;
const PHONE_DIGITS = 11;
const VIN_LENGTH = 17;

const nameField = { rules: requiredValidationRule, autoCapitalize: 'words', returnKeyType: 'next' } as const;

export function CalculatorTOContactsStep({ setNextStep }: StepProps) {
  const { calculatorTO, myGarage, profile } = useLocale().translations;
  const { control, change, trigger } = useCalculatorForm();
  const { errors } = useFormState({ control });
  const agree = useWatch({ control, name: 'agree' });
  const plateField = useLicencePlateField();
  useEffect(() => void trigger(FIELDS), [trigger]);

  const settings = {
    lastName: { ...nameField, label: `${profile.lastName}*`, autoComplete: 'family-name' },
    firstName: { ...nameField, label: `${profile.name}*`, autoComplete: 'given-name' },
    patronymic: { ...nameField, label: `${profile.middleName}*`, autoComplete: 'additional-name' },
    phone: {
      label: `${profile.phone}*`,
      rules: phoneValidationRule(PHONE_DIGITS),
      mask: PHONE_MASK,
      keyboardType: 'phone-pad',
      autoComplete: 'tel',
      returnKeyType: 'next',
    },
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
