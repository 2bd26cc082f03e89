import { type DefaultValues, type FieldValues, useForm, type UseFormReturn } from 'react-hook-form';

import { useSend } from '@/ui/kit/requests/useSend';

interface RecordFormOptions<Values extends FieldValues> {
  /** What the fields hold while their record is missing. */
  empty: Values;
  /** The fields that each record fills; nothing for one that has not loaded. */
  records: readonly (Partial<Values> | null | undefined)[];
  save: (values: Values) => Promise<unknown>;
  onSaved: (values: Values) => void;
  onRefused: (failure: unknown, form: UseFormReturn<Values>) => void;
}

/**
 * A form over stored records. One that comes late fills the fields that the user has not touched. One that changes
 * starts the form anew, but not during a save or after a refused one: that would wipe the input and the message.
 */
export function useRecordForm<Values extends FieldValues>({
  empty,
  records,
  save,
  onSaved,
  onRefused,
}: RecordFormOptions<Values>) {
  const stored = Object.assign({}, empty, ...records) as DefaultValues<Values>;
  const form = useForm<Values>({
    mode: 'onTouched',
    defaultValues: empty as DefaultValues<Values>,
    values: stored as Values,
    resetOptions: { keepDirtyValues: true, keepErrors: true, keepTouched: true },
  });

  const submit = async (values: Values) => {
    try {
      await save(values);
    } catch (failure) {
      onRefused(failure, form);
      return;
    }
    // What was typed is stored now: later changes of the records may replace it.
    form.reset(values);
    onSaved(values);
  };
  const { send, isSending } = useSend(() => form.handleSubmit(submit)());

  return {
    form,
    send: () => void send(),
    isSending,
  };
}
