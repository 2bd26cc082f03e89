import { useController } from 'react-hook-form';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { hasNumber, NumberInput } from '@/ui/kit/forms/NumberInput';

import { MAX_CHARGE_DURATION } from '../constants';
import { ScheduleEditor, type ScheduleForm } from '../schedules/editor/ScheduleEditor';

export function ZeltoTelematicsChargeEdit() {
  const { edit } = useLocale().translations.telematics.chargeSchedule;
  const { charges, item, index } = useRouteParams('ZeltoTelematicsChargeEdit');
  return (
    <ScheduleEditor kind="charges" texts={edit} plans={charges} item={item} index={index}>
      <DurationField />
    </ScheduleEditor>
  );
}

function DurationField() {
  const { formatString, telematics } = useLocale().translations;
  const { duration, maxDuration, negativeDuration } = telematics.chargeSchedule.edit;
  const { field, fieldState } = useController<ScheduleForm, 'duration'>({
    name: 'duration',
    rules: {
      ...requiredValidationRule,
      min: { value: 0, message: negativeDuration },
      max: { value: MAX_CHARGE_DURATION, message: formatString(maxDuration, MAX_CHARGE_DURATION) },
    },
  });

  return (
    <InputBase<ScheduleForm['duration']>
      label={duration}
      value={field.value}
      error={fieldState.error?.message}
      getHasValue={hasNumber}
      renderControl={(control) => <NumberInput {...control} />}
      onChange={field.onChange}
      onBlur={field.onBlur}
    />
  );
}
