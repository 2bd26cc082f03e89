import { type Control, Controller, useFormState } from 'react-hook-form';

import {
  emailValidationRule,
  phoneValidationRule,
  requiredValidationRule,
} from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { emailFieldSettings } from '@/ui/kit/forms/emailFieldSettings';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { PHONE_MASK } from '@/ui/kit/forms/phoneMask';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Filepicker, FileSourceEnum } from '@/ui/media/uploads/Filepicker';

import type { AddCarValues } from './addCarForm';

const PHONE_DIGITS = 11;

/** Who asks for the car, and the photos that prove it is theirs. */
export function OwnerFields({ control }: { control: Control<AddCarValues> }) {
  const { myGarage, profile } = useLocale().translations;
  const { errors } = useFormState({ control });
  const names = [
    ['name1', profile.lastName],
    ['name2', profile.name],
    ['name3', profile.middleName],
  ] as const;
  const photos = [
    ['file1', myGarage.addCarSts],
    ['file2', myGarage.addCarStsBack],
  ] as const;

  return (
    <>
      {names.map(([name, label]) => (
        <LegacyController
          key={name}
          control={control}
          name={name}
          rules={requiredValidationRule}
          label={`${label}*`}
          error={errors[name]?.message}
          autoCapitalize="sentences"
          returnKeyType="next"
        />
      ))}
      <LegacyController
        control={control}
        name="contactPhone"
        rules={phoneValidationRule(PHONE_DIGITS)}
        label={`${profile.phone}*`}
        error={errors.contactPhone?.message}
        mask={PHONE_MASK}
        keyboardType="phone-pad"
      />
      <LegacyController
        control={control}
        name="email"
        rules={emailValidationRule}
        label={`${profile.email}*`}
        error={errors.email?.message}
        {...emailFieldSettings}
      />

      <Typography size={14} colorVariant="SecondaryText" style={sharedLayoutStyles.mb16}>
        {myGarage.confirmOwner}
      </Typography>
      {photos.map(([name, label]) => (
        <Controller
          key={name}
          control={control}
          name={name}
          rules={requiredValidationRule}
          render={({ field, fieldState: { error } }) => (
            <Filepicker
              value={field.value}
              label={label}
              error={error?.message}
              fileSource={[FileSourceEnum.Camera]}
              limit={1}
              isReturnBinary
              isChangeLabel
              containerStyle={error && sharedLayoutStyles.mb24}
              onChange={field.onChange}
            />
          )}
        />
      ))}
    </>
  );
}
