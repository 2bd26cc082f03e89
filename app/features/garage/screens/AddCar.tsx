import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/services/auth/useAuth';
import { vinValidationRule } from '@/services/constants/validationRules';
import { getFailureText, getGeneralFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { ConsentField } from '@/ui/kit/forms/ConsentField';
import { FormField } from '@/ui/kit/forms/FormField';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { ScrollViewContainer } from '@/ui/kit/keyboard/ScrollViewContainer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getAddCarDefaults } from '../addCar/addCarForm';
import { OwnerFields } from '../addCar/OwnerFields';
import { useAccessRequest } from '../addCar/useAccessRequest';
import { useVinCheck } from '../addCar/useVinCheck';

/** Requests access to a car in the dealer system, with photos of its registration certificate. */
export function AddCar() {
  const { common, myGarage } = useLocale().translations;
  const { surface, secondary200BC } = useThemedStyles();
  const { paddingBottom } = useSafeAreaStyles();
  const { showActionModal } = useActionCallback();
  const showError = useErrorToast();
  const form = useForm({ mode: 'onChange', defaultValues: getAddCarDefaults(useAuth().userData?.ext) });
  const { control, formState, getValues, handleSubmit } = form;
  const vinCheck = useVinCheck(form);
  const { send, isSending } = useAccessRequest();

  const save = async () => {
    const carInfo = vinCheck.getInfo();
    if (carInfo) return send(getValues(), carInfo);
    // The user must see which car belongs to the VIN before sending, so this tap only checks the VIN.
    const outcome = await vinCheck.check();
    if (outcome.status === 'failed') showError(getFailureText(outcome.failure, getGeneralFailureText()));
  };
  const askToConfirm = () =>
    void showActionModal({
      title: myGarage.confirmOwner,
      customIcon: <Typography icon={IconEnum.Document} size={64} colorVariant="secondary400" />,
      buttonText: common.confirm,
      onClose: () => void save(),
    });

  return (
    <FullScreenBackLayout title={myGarage.addCar}>
      <ScrollViewContainer isFlex isModal contentContainerStyle={paddingBottom}>
        <View style={[surface, secondary200BC, styles.card]}>
          <Typography size={20} fontWeight={600} accessibilityRole="header">
            {myGarage.addCarTitle}
          </Typography>
          <LegacyController
            control={control}
            name="brand"
            onChange={vinCheck.handleBrandChange}
            component={({ value, onChange }) => (
              <BrandPicker
                showTavrin
                isNotNullable
                value={value}
                setValue={(brand) => brand && onChange(brand)}
                containerStyle={sharedLayoutStyles.mv16}
              />
            )}
          />
          <FormField
            hasStar
            control={control}
            name="vIN"
            rules={vinValidationRule}
            label={myGarage.vinNumber}
            error={vinCheck.error}
            description={vinCheck.info}
            autoCapitalize="characters"
            autoCorrect={false}
            onChange={vinCheck.handleVinChange}
            onBlur={() => void vinCheck.check()}
          />
          <OwnerFields control={control} />
        </View>
        <Spacer />
        <View style={styles.consent}>
          <ConsentField control={control} name="agree" />
        </View>
        <TypographicButton
          isLoading={isSending}
          isDisabled={isSending || !formState.isValid || !!vinCheck.error}
          onClick={() => void handleSubmit(askToConfirm)()}
        >
          {common.save}
        </TypographicButton>
      </ScrollViewContainer>
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, paddingBottom: 0, borderWidth: 1 },
  consent: { marginVertical: 24 },
});
