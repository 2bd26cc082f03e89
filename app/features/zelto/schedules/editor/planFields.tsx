/*
 * Provides the form fields for a plan's start time and on/off state, each bound by its field name
 * to the surrounding form.
 */
import { useController } from 'react-hook-form';

import { requiredValidationRule } from '@/services/constants/validationRules';
import { FormField } from '@/ui/kit/forms/FormField';
import { Timepicker } from '@/ui/kit/pickers/Timepicker';

import { PlanSwitch } from '../list/planCardParts';

/* These fields need a `FormProvider` around them. */

export function StartTimeField({ label, isDisabled }: { label: string; isDisabled?: boolean }) {
  // The time is required, and the picker works in steps of five minutes.
  return (
    <FormField<{ startTime: Date }, 'startTime'>
      name="startTime"
      rules={requiredValidationRule}
      label={label}
      isDisabled={isDisabled}
      renderControl={(control) => <Timepicker {...control} minuteInterval={5} />}
    />
  );
}

/**
 * Has no validation rule, because on and off are both valid answers.
 */
export function IsEnabledField({ isDisabled }: { isDisabled?: boolean }) {
  const { field } = useController<{ isEnabled: boolean }>({ name: 'isEnabled' });
  return <PlanSwitch value={field.value} disabled={isDisabled} onValueChange={field.onChange} />;
}
