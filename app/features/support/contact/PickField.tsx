import { useLocale } from '@/services/locale/useLocale';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { InputBase } from '@/ui/kit/forms/InputBase';

import type { Choice, PickOption } from './usePick';

interface PickFieldProps<Option extends PickOption> {
  label: string;
  choice: Choice<Option>;
  /** Replaces the default error of a required field. */
  requiredText?: string;
}

/** A required drop-down. Disabled while it has no options. */
export function PickField<Option extends PickOption>({
  label,
  choice,
  requiredText,
}: PickFieldProps<Option>) {
  const { about } = useLocale().translations;
  const { picked, isCleared, pick } = choice;
  const options: readonly PickOption[] = choice.options;
  return (
    <InputBase<unknown>
      label={label}
      value={picked?.id ?? null}
      error={isCleared ? (requiredText ?? about.thisFieldRequired) : undefined}
      isDisabled={options.length === 0}
      getHasValue={() => !!picked}
      renderControl={(field) => (
        <Dropdown {...field} returnValue options={options} valueField="id" labelField="name" />
      )}
      onChange={pick}
    />
  );
}
