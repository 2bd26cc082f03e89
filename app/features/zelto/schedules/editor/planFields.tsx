import { useController } from 'react-hook-form';

import { requiredValidationRule } from '@/services/constants/validationRules';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { Timepicker } from '@/ui/kit/pickers/Timepicker';

import { PlanSwitch } from '../list/planCardParts';

/* Fields of the form around them, which every editor of a plan has. */

export function StartTimeField({ label, isDisabled }: { label: string; isDisabled?: boolean }) {
  const { field, fieldState } = useController<{ startTime: Date }>({
    name: 'startTime',
    rules: requiredValidationRule,
  });
  return (
    <InputBase<Date>
      label={label}
      value={field.value}
      error={fieldState.error?.message}
      isDisabled={isDisabled}
      renderControl={(control) => <Timepicker {...control} minuteInterval={5} />}
      onChange={field.onChange}
    />
  );
}

export function IsEnabledField({ isDisabled }: { isDisabled?: boolean }) {
  const { field } = useController<{ isEnabled: boolean }>({ name: 'isEnabled' });
  return <PlanSwitch value={field.value} disabled={isDisabled} onValueChange={field.onChange} />;
}
