import { useEffect } from 'react';
import { type UseFormReturn, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import type { ShopModelBenefit } from '@/api/shop/ShopModelInfoApi';
import { useAuth } from '@/services/auth/useAuth';
import { emailValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { emailFieldSettings } from '@/ui/kit/forms/emailFieldSettings';
import { FormField } from '@/ui/kit/forms/FormField';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { useUserField } from '@/ui/kit/forms/useUserField';

import { type CheckoutForm, getCityDealerships } from './bookingRecord';
import type { useAvailableStockCitiesOptions } from '../queries/dealershipQueries';

interface CheckoutFieldsProps extends Pick<UseFormReturn<CheckoutForm>, 'control' | 'setValue'> {
  places: ReturnType<typeof useAvailableStockCitiesOptions>;
  benefits: ShopModelBenefit[] | undefined;
}

/** Name, contacts, dealer and benefit. Prefilled with the user's data. */
export function CheckoutFields({ control, setValue, places, benefits }: CheckoutFieldsProps) {
  const { arvel, checkout, profile } = useLocale().translations;
  const [city, benefit] = useWatch({ control, name: ['region', 'benefit'] });

  const user = useAuth().userData?.ext;
  useUserField(setValue, 'first_name', user?.first_name);
  useUserField(setValue, 'last_name', user?.last_name);
  useUserField(setValue, 'patronymic', user?.middle_name);
  useUserField(setValue, 'phone', user?.phone);
  useUserField(setValue, 'email', user?.email);

  const dealerships = getCityDealerships(city, places.warehouse, places.dealerships);
  const firstId = dealerships[0]?.id ?? null;
  // A string, because a new array in each render would run the effect and reset the chosen dealer.
  const offeredIds = dealerships.map(({ id }) => id).join();
  useEffect(
    () => setValue('dealership', firstId, { shouldValidate: !!city }),
    [city, firstId, offeredIds, setValue],
  );

  const renderName = (name: 'first_name' | 'last_name' | 'patronymic', label: string) => (
    <FormField
      hasStar
      control={control}
      name={name}
      rules={requiredValidationRule}
      label={label}
      autoCapitalize="sentences"
      returnKeyType="next"
    />
  );
  const description = benefits?.find(({ name }) => name === benefit)?.description;

  return (
    <>
      {renderName('first_name', profile.name)}
      {renderName('last_name', profile.lastName)}
      {renderName('patronymic', profile.middleName)}
      <FormField
        control={control}
        name="region"
        rules={requiredValidationRule}
        label={checkout.city}
        renderControl={(field) => (
          <Dropdown {...field} returnValue options={places.options} valueField="value" labelField="label" />
        )}
      />
      <FormField
        control={control}
        name="dealership"
        rules={requiredValidationRule}
        label={arvel.choseDealer}
        isDisabled={!city}
        renderControl={(field) => (
          <Dropdown {...field} returnValue options={dealerships} valueField="id" labelField="name" />
        )}
      />
      <FormField hasStar control={control} name="phone" label={profile.phone} {...phoneFieldSettings} />
      <FormField
        hasStar
        control={control}
        name="email"
        rules={emailValidationRule}
        label={profile.email}
        {...emailFieldSettings}
        returnKeyType="next"
      />
      {!!benefits?.length && (
        <FormField
          control={control}
          name="benefit"
          label={checkout.benefitLabel}
          renderControl={(field) => (
            <Dropdown {...field} returnValue options={benefits} valueField="name" labelField="label" />
          )}
        />
      )}
      {!!description && (
        <Typography size={12} style={styles.description}>
          {`*${description}`}
        </Typography>
      )}
    </>
  );
}

// Negative margin: uses the space that the field above reserves for its error.
const styles = StyleSheet.create({ description: { marginTop: -24, marginBottom: 12 } });
