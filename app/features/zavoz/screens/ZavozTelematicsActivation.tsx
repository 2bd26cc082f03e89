/*
 * Collects a VIN and the code of an activation card and submits both to activate a telematics
 * unit. The route may prefill the VIN, names the dealer point for the map link and passes its
 * remaining params to the activation hook. The user's phone is shown for information only: it is
 * not a form field and is not among the submitted values. The button is disabled until both fields
 * satisfy their rules and while an activation is running.
 */
import { useForm } from 'react-hook-form';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { UXTapZone } from '@/services/constants/layout';
import {
  lengthValidationRule,
  requiredValidationRule,
  VIN_LENGTH,
} from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { prettifyPhone } from '@/services/utils/phones';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FormField } from '@/ui/kit/forms/FormField';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { ScrollViewContainer } from '@/ui/kit/keyboard/ScrollViewContainer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { ButtonWithHint, HINT_BUBBLE_MAX_WIDTH, HINT_BUBBLE_PADDING } from '@/ui/kit/overlays/ButtonWithHint';

import { ActivationCardPicture } from '../entry/entryPictures';
import { useActivateUnit } from '../entry/useActivateUnit';
import { FakeInput } from '../frame/FakeInput';

/**
 * Shared by both code fields: the keyboard is asked for capitals, and autocorrection is off so
 * that it does not replace a code with a word.
 */
const codeSettings = { autoCapitalize: 'characters', autoCorrect: false } as const;

export function ZavozTelematicsActivation() {
  const { arvel, calculatorTO, profile, telematics } = useLocale().translations;
  const { activation } = telematics;
  const { paddingBottom } = useSafeAreaStyles();
  const navigation = useAppNavigation();
  // The screen also works without route params. `car` is whatever remains after `vin` and
  // `dealerPointId` are taken out, so a param added to this route ends up in the argument of
  // `useActivateUnit` unless it is destructured here as well.
  const { vin = '', dealerPointId, ...car } = useRouteParams('ZavozTelematicsActivation') ?? {};
  const phone = useAuth().userData?.ext.phone ?? '';
  const { activate, isActivating } = useActivateUnit(car);

  // The defaults are read when the form is created, so a later change of the route's `vin` does
  // not overwrite what is in the field. With `onTouched`, a field is first validated when the user
  // leaves it and then on each change, so a half-typed VIN shows no error yet.
  const { control, formState, handleSubmit } = useForm({
    defaultValues: { vin, cardCode: '' },
    mode: 'onTouched',
  });
  // `handleSubmit` returns a function, hence the call at the end. It validates first and runs
  // `activate` only with valid values. The VIN sent is the one in the field, so a correction of
  // the prefilled VIN counts.
  const submit = () => void handleSubmit((values) => activate({ vin: values.vin, code: values.cardCode }))();

  return (
    <FullScreenBackLayout testID="ZAVOZ_ACTIVATION" title={activation.title}>
      <ScrollViewContainer isFlex contentContainerStyle={[paddingBottom, sharedLayoutStyles.gap8]}>
        <FakeInput label={profile.phone} value={prettifyPhone(phone)} />
        <FormField
          hasStar
          {...codeSettings}
          control={control}
          name="vin"
          rules={lengthValidationRule(VIN_LENGTH)}
          label={calculatorTO.modelsStep.vinPlaceholder}
        />
        <FormField
          hasStar
          {...codeSettings}
          control={control}
          name="cardCode"
          rules={requiredValidationRule}
          label={activation.cardCode}
          returnKeyType="done"
          customIcon={
            <ButtonWithHint hint={activation.hint}>
              <ActivationCardPicture width={HINT_BUBBLE_MAX_WIDTH - 2 * HINT_BUBBLE_PADDING} />
            </ButtonWithHint>
          }
        />
        <StyledTouchableOpacity
          hitSlop={UXTapZone}
          style={[sharedLayoutStyles.selfCenter, sharedLayoutStyles.mv16]}
          onPress={() =>
            navigation.navigate('DealersMap', {
              backPickerToScreen: 'ZavozTelematicsActivation',
              dealerPointId,
            })
          }
        >
          <Typography colorVariant="primary400">{arvel.contactDealer}</Typography>
        </StyledTouchableOpacity>
        <Spacer />
        <ButtonWithText
          text={activation.button}
          isLoading={isActivating}
          disabled={!formState.isValid || isActivating}
          onPress={submit}
        />
      </ScrollViewContainer>
    </FullScreenBackLayout>
  );
}
