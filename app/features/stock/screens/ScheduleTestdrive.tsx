/*
 * Books a test drive from two sources of state that meet at submit. The text fields and the
 * consent live in the form, while brand, model and dealer live in `useTestDriveChoice`, outside
 * the form's validation. `CarAndDealer` draws that choice and changes it through its callbacks. On
 * submit both parts are merged into one object for `useScheduleTestDrive`.
 */
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ChooseDealerInput } from '@/features/dealers/ChooseDealerInput';
import { useAuth } from '@/services/auth/useAuth';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { ConsentField } from '@/ui/kit/forms/ConsentField';
import { FormField } from '@/ui/kit/forms/FormField';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';

import { useScheduleTestDrive } from '../requests/useScheduleTestDrive';
import { type TestDriveChoice, useTestDriveChoice } from '../requests/useTestDriveChoice';

/** In Russian in both languages. */
const NOTE = 'Для записи на тест-драйв проверьте свои данные и выберите удобное время и место его проведения';

export function ScheduleTestdrive() {
  const { about, arvel, profile } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  // Undefined without a signed-in user, in which case the fields below start empty.
  const user = useAuth().userData?.ext;
  const choice = useTestDriveChoice();
  const { send, isSending } = useScheduleTestDrive();

  // The profile is read as defaults when the form is created; later changes of `user` don't
  // overwrite what is in the fields. The comment has no validation rule, so it may stay empty,
  // whereas name and surname are required.
  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: {
      name: user?.first_name ?? '',
      surname: user?.last_name ?? '',
      phone: user?.phone ?? '',
      commentary: '',
      agree: false,
    },
  });
  // Subscribes this component to the checkbox, so ticking it renders the screen again and `isDue`
  // reaches `CarAndDealer` at once.
  const hasAgreed = useWatch({ control, name: 'agree' });
  // `choice` is spread last, so its fields would win if a form field ever had the same name. It is
  // read from the current render, so the request gets the model and dealer now on the screen.
  const submit = handleSubmit((values) => send({ ...values, ...choice }));

  // `formState.isValid` knows nothing about the model and the dealer, so the button also checks
  // `lacksModel` and `lacksDealer`. Without these two checks a form with all its text filled in
  // could be sent without a car or a place. The phone field takes its rules from
  // `phoneFieldSettings`, which is spread last and overrides the props before it.
  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      testID="SCHEDULE_TESTDRIVE_SCREEN"
      title={arvel.scheduleTestdrive}
      useEffectsTheme={false}
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.gap12, sharedLayoutStyles.pt8]}
    >
      <Typography size={14} colorVariant="SecondaryText">
        {NOTE}
      </Typography>
      <FormField
        control={control}
        name="name"
        rules={requiredValidationRule}
        label={profile.name}
        autoCapitalize="words"
        testID="NAME_INPUT"
      />
      <FormField
        control={control}
        name="surname"
        rules={requiredValidationRule}
        label={profile.lastName}
        autoCapitalize="words"
        testID="SURNAME_INPUT"
      />
      <FormField control={control} name="phone" label={profile.phone} {...phoneFieldSettings} />
      <CarAndDealer {...choice} isDue={hasAgreed} />
      <View>
        <Typography fontWeight={600}>{about.comment}</Typography>
        <LegacyController
          control={control}
          name="commentary"
          testID="TEXT_AREA"
          accessibilityLabel={about.comment}
          placeholder={about.describeYourQuestion}
          multiline
          isFixedHeight={false}
          autoCapitalize="sentences"
          style={styles.comment}
        />
      </View>
      <Spacer />
      <ConsentField control={control} name="agree" testID="AGREE_CHECKBOX" />
      <ButtonWithText
        testID="SCHEDULE_TESTDRIVE_BUTTON"
        text={arvel.scheduleTestdrive}
        isLoading={isSending}
        disabled={!formState.isValid || choice.lacksModel || choice.lacksDealer || isSending}
        onPress={() => void submit()}
      />
    </FullScreenBackLayout>
  );
}

/** `isDue`: the user has reached the end of the form, so a missing dealer is shown as an error. */
function CarAndDealer({ isDue, ...choice }: TestDriveChoice & { isDue: boolean }) {
  const { carService } = useLocale().translations;
  // `isDue` has been taken out of the props, so `choice` is again exactly what the hook returned.
  const { brand, models, model, dealers, dealer } = choice;

  // The two errors appear at different times. A missing model is marked as soon as `lacksModel` is
  // true, but a missing dealer waits for `isDue`: with no dealer and the consent unticked there is
  // no message, and ticking it brings up the message. The model field works with ids, so a chosen
  // model with id 5 is passed to the dropdown as 5 and no model as null. `QueryFailure` at the end
  // covers the lists that the pickers depend on.
  return (
    <>
      <BrandPicker isNotNullable value={brand} setValue={choice.pickBrand} />
      <InputBase<number | null>
        label={carService.auto}
        value={model?.id ?? null}
        error={choice.lacksModel ? carService.selectModel : undefined}
        getHasValue={() => !!model}
        renderControl={(field) => (
          <Dropdown {...field} returnValue options={models} valueField="id" labelField="name" />
        )}
        onChange={choice.pickModel}
      />
      <ChooseDealerInput
        dealers={dealers}
        brand={brand}
        value={dealer}
        error={isDue && choice.lacksDealer ? carService.selectDealer : undefined}
        onChange={choice.setDealer}
      />
      <QueryFailure isCompact state={choice.lists} />
    </>
  );
}

/**
 * The comment field has no fixed height, so this limits how far it can grow with the text.
 */
const styles = StyleSheet.create({ comment: { maxHeight: 150 } });
