/*
 * Edits the contact details of the order's recipient and stores them in the shared order info. The
 * form starts from the stored recipient, or from empty strings if there is none, and the save
 * button stays disabled until the form is valid. The chosen contact way decides whether the e-mail
 * is mandatory, so the radio group and the e-mail rule work together. Nothing reaches the order
 * info before the user saves.
 */
import { Controller, useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { ShopOrderCreateDtoContactWayEnum } from '@/api/shop/enumerations';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { emailOptionalValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { RadioGroup } from '@/ui/kit/choices/RadioGroup';
import { emailFieldSettings } from '@/ui/kit/forms/emailFieldSettings';
import { FormField } from '@/ui/kit/forms/FormField';
import { nameFieldSettings } from '@/ui/kit/forms/nameFieldSettings';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { SettingSheet } from '../checkout/SettingSheet';
import type { ShopOrderRecipient } from '../draft/shopOrderInfo';
import { useShopOrderInfo } from '../draft/useShopOrderInfo';

const { Email, Phone } = ShopOrderCreateDtoContactWayEnum;

/**
 * `contactWay` may be an empty string here, which means that nothing is chosen yet. `isAutoLoaded`
 * is not a form field, because `save` sets it.
 */
type RecipientForm = Omit<ShopOrderRecipient, 'isAutoLoaded' | 'contactWay'> & {
  contactWay: ShopOrderCreateDtoContactWayEnum | '';
};

const emptyForm: RecipientForm = {
  lastName: '',
  firstName: '',
  patronymic: '',
  phone: '',
  email: '',
  contactWay: '',
};

export function ShopOrderRecipientConfig() {
  const { about, common, profile, shop } = useLocale().translations;
  const texts = shop.createOrder;
  const navigation = useAppNavigation();
  const { close, returnTo } = useSafeNavigation();
  const { info, setInfo } = useShopOrderInfo();
  // `onTouched` validates a field on its first blur and then on every change. The default values
  // are read once, so a later change of `info.recipient` does not overwrite what the user types.
  const { control, formState, getValues, handleSubmit, reset } = useForm<RecipientForm>({
    defaultValues: info.recipient ?? emptyForm,
    mode: 'onTouched',
  });
  // Watching the value re-renders the screen on a new choice, which updates the star at the e-mail
  // label.
  const needsEmail = useWatch({ control, name: 'contactWay' }) === Email;

  // Runs only if all rules pass.
  const save = handleSubmit(({ contactWay, ...person }) => {
    // The form values can still contain the `isAutoLoaded` of the stored recipient, so `false`
    // must come after the spread to mark the data as edited by hand. The fallback to `Phone` keeps
    // the form's empty string out of the order info.
    const recipient = { ...person, contactWay: contactWay || Phone, isAutoLoaded: false };
    // Updates from the current state, so the other parts of the order info stay as they are.
    setInfo((current) => ({ ...current, recipient }));
    // Without a previous screen there is nothing to go back to, so the order screen is opened by
    // name.
    if (navigation.canGoBack()) close();
    else returnTo('ShopCreateOrder');
  });

  // Read `contactWay` with `getValues`: the form validates before a re-render could pass a new rule.
  const validateEmail = (email: unknown) => {
    // With `Email` chosen, an empty address gives the "required" text. With `Phone` chosen, the
    // same empty address goes on to the optional rule.
    if (!email && getValues('contactWay') === Email) return about.thisFieldRequired;
    return emailOptionalValidationRule.validate?.(email) ?? true;
  };

  const nameField = { ...nameFieldSettings, control, hasStar: true };

  return (
    <SettingSheet
      title={texts.recipient}
      testID="ORDER_RECIPIENT"
      button={{ text: common.save, disabled: !formState.isValid, onPress: () => void save() }}
    >
      <Heading>{texts.recipientData}</Heading>
      <Typography size={14} style={[sharedLayoutStyles.mt8, sharedLayoutStyles.mb16]}>
        {texts.needPassport}
      </Typography>
      <FormField {...nameField} name="lastName" label={profile.lastName} autoComplete="family-name" />
      <FormField {...nameField} name="firstName" label={profile.name} autoComplete="given-name" />
      <FormField {...nameField} name="patronymic" label={profile.middleName} autoComplete="additional-name" />

      <Heading style={styles.section}>{texts.contacts}</Heading>
      <FormField hasStar control={control} name="phone" label={profile.phone} {...phoneFieldSettings} />
      <FormField
        hasStar={needsEmail}
        control={control}
        name="email"
        label={profile.email}
        rules={{ validate: validateEmail }}
        returnKeyType="next"
        {...emailFieldSettings}
      />

      <Heading style={styles.section}>{texts.contactWay}</Heading>
      <Controller
        control={control}
        name="contactWay"
        rules={requiredValidationRule}
        render={({ field: { value, onChange } }) => (
          <RadioGroup
            options={[
              { label: profile.phone, value: Phone },
              { label: profile.email, value: Email },
            ]}
            value={value}
            onChange={(way) => {
              // Must run before `getValues` below, otherwise the reset would bring back the
              // previous choice.
              onChange(way);
              // Keeps the values, but clears the error of a missing e-mail.
              if (way !== Email) reset(getValues());
            }}
          />
        )}
      />
    </SettingSheet>
  );
}

/**
 * The props are spread last, so a caller can override the size, the weight or the role.
 */
const Heading = (props: TypographyProps) => (
  <Typography accessibilityRole="header" size={18} fontWeight={600} {...props} />
);

const styles = StyleSheet.create({ section: { marginTop: 20, marginBottom: 16 } });
