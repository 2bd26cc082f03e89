/*
 * Renders a form with a problem reason, a description and a switch for attaching logs, and shows
 * the photos next to it. The reasons come from a query whose state locks the dropdown until they
 * are ready and shows a failure below it. Saving goes through `handleSubmit`, so `send` receives
 * the values only after validation has passed. The photos and the busy flags belong to the report
 * hook and are not among the form values.
 */
import { Controller, useForm } from 'react-hook-form';

import { maxLengthValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { SwitcherWithIcon } from '@/ui/kit/choices/SwitcherWithIcon';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { FormField } from '@/ui/kit/forms/FormField';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';
import { IconEnum } from '@/ui/theme/icons';

import { type ProblemForm, useProblemReport } from '../problemReport/useProblemReport';
import { ZeltoTelematicsReportFilesMap } from '../problemReport/ZeltoTelematicsReportFilesMap';
import { useGetProblemReasonsQuery } from '../queries';

/**
 * A description beyond this limit fails its rule. That makes `formState.isValid` false, which in
 * turn disables the save button.
 */
const MAX_DESCRIPTION_LENGTH = 520;

/**
 * Logs are attached unless the user turns the switch off. The description has only a length rule,
 * so a report can be saved without one, while the reason is required.
 */
const defaultValues: ProblemForm = { problem: '', description: '', areLogsAttached: true };

/** Reports a problem to the telematics support. Also works without an active car. */
export function ZeltoTelematicsReportProblem() {
  const { appSurvey, common, telematics } = useLocale().translations;
  const { title, select, describe } = appSurvey.reportProblem;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  // The options take their value from `id` and their label from `name`. The save button also
  // checks `isLoading`, so nothing can be sent during the first load of the reasons, even if the
  // form is valid by then.
  const reasons = useGetProblemReasonsQuery();
  // Reduces the query to one status for the reason field. `loading` swaps the dropdown icon for a
  // spinner, and anything other than `ready` disables the field, so a failed request leaves it
  // locked while the failure is shown below.
  const reasonsState = useQueryState(reasons);
  // The two flags lock different parts. `isUploadingLog` affects only the logs switch, while
  // `isSending` locks the photos and the save button, which prevents a second press from sending
  // the report again.
  const { photos, send, isSending, isUploadingLog } = useProblemReport();

  // With `onTouched` a field is first validated when it loses focus and then on each change, so no
  // error appears while the user types for the first time. `handleSubmit` returns a handler
  // instead of running at once, which is why the button calls its result.
  const { control, formState, handleSubmit } = useForm({ defaultValues, mode: 'onTouched' });

  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      testID="ZELTO_REPORT"
      useEffectsTheme={false}
      contentContainerStyle={paddingBottomHorizontalGrow}
      renderTopBar={<HeaderWithBackButton text={title} />}
    >
      <FormField
        control={control}
        name="problem"
        rules={requiredValidationRule}
        label={select}
        isDisabled={reasonsState.status !== 'ready'}
        customIcon={
          reasonsState.status === 'loading' && <ActivityIndicator size={24} colorVariant="primary400" />
        }
        style={sharedLayoutStyles.mt20}
        renderControl={(field) => (
          <Dropdown
            {...field}
            returnValue
            noIcon={reasonsState.status === 'loading'}
            options={reasons.data}
            valueField="id"
            labelField="name"
          />
        )}
      />
      <QueryFailure isCompact state={reasonsState} />
      <LegacyController
        showsError
        control={control}
        name="description"
        rules={maxLengthValidationRule(MAX_DESCRIPTION_LENGTH)}
        testID="TEXT_AREA"
        accessibilityLabel={describe}
        placeholder={describe}
        multiline
        isFixedHeight={false}
        isMaxHeight
        autoCapitalize="sentences"
      />
      <Controller
        control={control}
        name="areLogsAttached"
        render={({ field }) => (
          <SwitcherWithIcon
            icon={IconEnum.Document2}
            text={telematics.support.attachLogs}
            value={field.value}
            isLoading={isUploadingLog}
            disabled={isUploadingLog}
            containerStyle={[sharedLayoutStyles.mt8, sharedLayoutStyles.mb16]}
            onValueChange={field.onChange}
          />
        )}
      />
      <ZeltoTelematicsReportFilesMap photos={photos} isDisabled={isSending} />
      <Spacer />
      <ButtonWithText
        text={common.save}
        isLoading={isSending}
        disabled={!formState.isValid || reasons.isLoading || isSending}
        onPress={() => void handleSubmit((values) => send(values))()}
      />
    </FullScreenBackLayout>
  );
}
