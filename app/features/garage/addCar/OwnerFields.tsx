import type { Control } from 'react-hook-form';

import { emailValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { emailFieldSettings } from '@/ui/kit/forms/emailFieldSettings';
import { FormField } from '@/ui/kit/forms/FormField';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Filepicker, FileSourceEnum } from '@/ui/media/uploads/Filepicker';

import type { AddCarValues } from './addCarForm';

export function OwnerFields({ control }: { control: Control<AddCarValues> }) {
  const { myGarage, profile } = useLocale().translations;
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
        <FormField
          key={name}
          hasStar
          control={control}
          name={name}
          rules={requiredValidationRule}
          label={label}
          autoCapitalize="sentences"
          returnKeyType="next"
        />
      ))}
      <FormField
        hasStar
        control={control}
        name="contactPhone"
        label={profile.phone}
        {...phoneFieldSettings}
      />
      <FormField
        hasStar
        control={control}
        name="email"
        rules={emailValidationRule}
        label={profile.email}
        {...emailFieldSettings}
      />

      <Typography size={14} colorVariant="SecondaryText" style={sharedLayoutStyles.mb16}>
        {myGarage.confirmOwner}
      </Typography>
      {photos.map(([name, label]) => (
        <FormField
          key={name}
          control={control}
          name={name}
          rules={requiredValidationRule}
          label={label}
          component={(field) => (
            <Filepicker
              {...field}
              fileSource={[FileSourceEnum.Camera]}
              limit={1}
              isReturnBinary
              isChangeLabel
              containerStyle={field.error && sharedLayoutStyles.mb24}
            />
          )}
        />
      ))}
    </>
  );
}
