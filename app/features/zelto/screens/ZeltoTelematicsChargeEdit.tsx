import { useRouteParams } from '@/navigation/useAppNavigation';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { FormField } from '@/ui/kit/forms/FormField';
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
  return (
    <FormField<ScheduleForm, 'duration'>
      name="duration"
      rules={{
        ...requiredValidationRule,
        min: { value: 0, message: negativeDuration },
        max: { value: MAX_CHARGE_DURATION, message: formatString(maxDuration, MAX_CHARGE_DURATION) },
      }}
      label={duration}
      getHasValue={hasNumber}
      renderControl={(control) => <NumberInput {...control} />}
    />
  );
}
