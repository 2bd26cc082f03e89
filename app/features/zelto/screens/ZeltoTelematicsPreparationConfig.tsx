import { useRef } from 'react';
import { FormProvider, useController, useForm } from 'react-hook-form';
import type { ScrollView } from 'react-native';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Row } from '@/ui/kit/cards/Row';
import { SwitcherWithIcon } from '@/ui/kit/choices/SwitcherWithIcon';
import { FormField } from '@/ui/kit/forms/FormField';
import { RootErrorMessage } from '@/ui/kit/forms/RootErrorMessage';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { carClimateControlStyles } from '../climate/cabin/carClimateControlStyles';
import { ClimateCarControlButton } from '../climate/cabin/ClimateCarControlButton';
import { ZeltoTelematicsButtonModalProvider } from '../climate/cabin/ZeltoTelematicsButtonModalProvider';
import { ZeltoTelematicsClimateCarControls } from '../climate/cabin/ZeltoTelematicsClimateCarControls';
import { ZeltoTelematicsClimateModeButtons } from '../climate/controls/ZeltoTelematicsClimateModeButtons';
import { ZeltoTelematicsTemperaturePicker } from '../climate/controls/ZeltoTelematicsTemperaturePicker';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import {
  checkPreparationConfigSomeClimateValuePicked,
  getNextPlanId,
  hasElectricConditioner,
  optionPermissions,
} from '../preparation/planOptions';
import {
  fieldPermissions,
  getPlanTemperatureScale,
  getPreparationConfigDefaultValues,
  type PreparationForm,
  toPreparationPlan,
} from '../preparation/PreparationForm';
import { usePreparationConfig } from '../preparation/queries';
import { PlanEditorLayout } from '../schedules/editor/PlanEditorLayout';
import { IsEnabledField, StartTimeField } from '../schedules/editor/planFields';
import { ZeltoTelematicsWeekDayConfig } from '../schedules/editor/ZeltoTelematicsWeekDayConfig';
import { isAtSameTime } from '../schedules/planTimes';
import { useActiveCar } from '../vehicleState/useActiveCar';

/** Adds or edits a preparation plan. The climate controls only change the form; the car is updated on save. */
export function ZeltoTelematicsPreparationConfigScreen() {
  const { preparation, remoteControl } = useLocale().translations.telematics;
  const { shadow } = useThemedStyles();
  const { nextId, item } = useRouteParams('ZeltoTelematicsPreparationConfig');
  const { close } = useSafeNavigation();
  const car = useActiveCar();
  const { savePreparationConfig } = usePreparationConfig();
  const body = useRef<ScrollView>(null);
  const form = useForm({ defaultValues: getPreparationConfigDefaultValues(item), shouldFocusError: false });

  const { send, isSending } = useSend(async (values: PreparationForm) => {
    const plan = toPreparationPlan(item?.id || String(nextId), values, car);
    if (!checkPreparationConfigSomeClimateValuePicked(plan)) {
      form.setError('root', { message: remoteControl.preparationOptionRequired });
      // Scroll to the error message, which is below the climate controls.
      body.current?.scrollToEnd();
      return;
    }
    const isSaved = await savePreparationConfig((current) => {
      if (item) return plan;
      // Duplicate: an earlier attempt may have reached the car without a response, so reuse its plan id.
      const duplicate = current.filter(isAtSameTime(plan)).find(({ name }) => name === plan.name);
      return { ...plan, id: duplicate?.id ?? String(Math.max(nextId, getNextPlanId(current))) };
    });
    if (isSaved) close();
  });
  const submit = () =>
    void form.handleSubmit(
      (values) => send(values),
      () => body.current?.scrollTo({ y: 0 }),
    )();

  return (
    <FormProvider {...form}>
      <ZeltoTelematicsButtonModalProvider>
        <PlanEditorLayout
          ref={body}
          title={preparation.edit.title}
          useEffectsTheme={false}
          isSending={isSending}
          onSubmit={submit}
        >
          <FormField
            control={form.control}
            name="name"
            rules={requiredValidationRule}
            label={preparation.edit.name}
            autoCapitalize="sentences"
            isDisabled={isSending}
          />
          <IsEnabledField isDisabled={isSending} />
          <StartTimeField label={preparation.edit.startTime} isDisabled={isSending} />
          <ZeltoTelematicsWeekDayConfig disableOneTimeOption isDisabled={isSending} />
          <ZeltoTelematicsClimateCarControls
            ignoreVehicleState
            permissions={fieldPermissions}
            isApplying={isSending}
          >
            <ClimateCarControlButton
              ignoreVehicleState
              name="sideMirrorHeating"
              icon={IconEnum.SideMirror24}
              permissionKey={optionPermissions.sideMirrorHeating}
              disabled={isSending}
              style={[carClimateControlStyles.baseButton, shadow, carClimateControlStyles.sideMirrors]}
            />
          </ZeltoTelematicsClimateCarControls>
          <RootErrorMessage />
          <Row style={sharedLayoutStyles.gap8}>
            {hasElectricConditioner(car.vehicle) ? (
              <ZeltoTelematicsClimateModeButtons isApplying={isSending} />
            ) : (
              <ZeltoTelematicsTemperaturePicker
                isFullwidth
                isApplying={isSending}
                {...getPlanTemperatureScale(car.vehicle)}
              />
            )}
          </Row>
          {isGranted(optionPermissions.airPurification, car.permissions) && (
            <AirPurificationField isSending={isSending} />
          )}
        </PlanEditorLayout>
      </ZeltoTelematicsButtonModalProvider>
    </FormProvider>
  );
}

function AirPurificationField({ isSending }: { isSending: boolean }) {
  const { climate } = useLocale().translations.telematics;
  const { field } = useController<PreparationForm, 'airPurification'>({ name: 'airPurification' });
  return (
    <SwitcherWithIcon
      icon={IconEnum.AirPurification}
      text={climate.airPurification}
      fontWeight={600}
      textColorVariant={field.value ? 'primary400' : 'PrimaryText'}
      hitSlop={UXTapZone}
      value={field.value}
      isLoading={isSending}
      disabled={isSending}
      onValueChange={field.onChange}
    />
  );
}
