import { useLocale } from '@/services/locale/useLocale';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { InputBase } from '@/ui/kit/forms/InputBase';

import type { Choice, PickOption } from './usePick';

interface PickFieldProps<Option extends PickOption> {
  label: string;
  choice: Choice<Option>;
  /** In place of the usual words for a required field. */
  requiredText?: string;
}

/** A required drop-down; disabled while it has nothing to offer. */
export function PickField<Option extends PickOption>({
  label,
  choice,
  requiredText,
}: PickFieldProps<Option>) {
  const { about } = useLocale().translations;
  const { picked, isEmptied, pick } = choice;
  const options: readonly PickOption[] = choice.options;
  return (
    <InputBase<unknown>
      label={label}
      value={picked?.id ?? null}
      error={isEmptied ? (requiredText ?? about.thisFieldRequired) : undefined}
      isDisabled={options.length === 0}
      getHasValue={() => !!picked}
      renderControl={(field) => (
        <Dropdown {...field} returnValue options={options} valueField="id" labelField="name" />
      )}
      onChange={pick}
    />
  );
}
