import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { TelematicsPayloadDtoLanguageEnum } from '@/api/users/enumerations';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { SwitchWithText } from '@/ui/kit/choices/SwitchWithText';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { FormField } from '@/ui/kit/forms/FormField';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useVinCheck, type VinCheck } from '../entry/useVinCheck';

const { Russian, English, Chinese } = TelematicsPayloadDtoLanguageEnum;
const languages = [Russian, English, Chinese].map((code) => ({ code }));

/** Collects the data for an activation. The access code screen then sends the request. */
export function ZeltoTelematicsActivation() {
  const { translations, currentLocale } = useLocale();
  const { auth, lang, telematics } = translations;
  const params = useRouteParams('ZeltoTelematicsActivation');
  const navigation = useAppNavigation();
  const { paddingBottomHorizontal } = useSafeAreaStyles();

  const isBulk = 'isAll' in params;
  const vinCheck = useVinCheck(isBulk ? undefined : params.vin);
  const { control, formState, handleSubmit } = useForm({
    mode: 'onTouched',
    defaultValues: {
      phone: useAuth().userData?.ext.phone ?? '',
      isMain: true,
      language: (currentLocale === 'ru' ? Russian : English) as TelematicsPayloadDtoLanguageEnum,
    },
  });
  const { isSubmitting, isValid } = formState;

  const submit = handleSubmit(({ phone, isMain, language }) =>
    navigation.navigate(
      'ZeltoTelematicsCodeSetup',
      isBulk
        ? { type: 'bulk-mode', isAll: params.isAll, vinList: params.vinList, phone, language }
        : { type: 'activation', vin: params.vin, phone, isMain },
    ),
  );

  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      contentContainerStyle={[paddingBottomHorizontal, styles.fields]}
      renderTopBar={<HeaderWithBackButton text={telematics.activation.title} />}
      testID="ZELTO_ACTIVATION"
    >
      {!isBulk && <VinField vin={params.vin} {...vinCheck} />}
      <FormField control={control} name="phone" label={auth.labels.phone} {...phoneFieldSettings} />
      {isBulk ? (
        <FormField
          control={control}
          name="language"
          label={lang.changeLanguage}
          renderControl={(field) => (
            <Dropdown
              {...field}
              options={languages}
              valueField="code"
              labelField="code"
              returnValue
              doNotSetIfNothingFound
            />
          )}
        />
      ) : (
        <LegacyController
          control={control}
          name="isMain"
          component={({ value, onChange }) => (
            <SwitchWithText
              defaultText={telematics.activation.setMain}
              value={value}
              onValueChange={onChange}
            />
          )}
        />
      )}
      <View style={sharedLayoutStyles.flex} />
      <ButtonWithText
        text={telematics.activation.setupCodeButton}
        disabled={!isValid || !(isBulk || vinCheck.isAvailable)}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
    </FullScreenBackLayout>
  );
}

function VinField({ vin, isChecking, isAvailable, error, retry }: VinCheck & { vin: string }) {
  const { common, myGarage } = useLocale().translations;
  const { primary400 } = useAppTheme();
  return (
    <InputBase
      label={myGarage.vinNumber}
      value={vin}
      readOnly
      error={error}
      icon={isAvailable ? IconEnum.Mark : retry && IconEnum.Refresh}
      iconColor={primary400}
      iconLabel={common.tryAgain}
      onIconClick={retry}
      customIcon={isChecking && <ActivityIndicator size={24} colorVariant="primary400" />}
      testID="VIN_INPUT"
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: 20, paddingTop: 16 } });
