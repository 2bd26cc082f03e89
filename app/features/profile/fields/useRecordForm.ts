import { type FieldValues, useForm, type UseFormReturn } from 'react-hook-form';

import { useSend } from '@/ui/kit/requests/useSend';

interface RecordFormOptions<Values extends FieldValues> {
  /** What the fields hold while their record is missing. */
  empty: Values;
  /** The fields that each record fills; nothing for one that has not loaded. */
  records: readonly (Partial<Values> | null | undefined)[];
  /** `stored` holds the values of the records, to send only what differs from them. */
  save: (values: Values, stored: Values) => Promise<unknown>;
  onSaved: (values: Values) => void;
  onRefused: (failure: unknown, form: UseFormReturn<Values>) => void;
}

/** A form over stored records. A record that loads late or changes fills the fields that the user has not edited. */
export function useRecordForm<Values extends FieldValues>({
  empty,
  records,
  save,
  onSaved,
  onRefused,
}: RecordFormOptions<Values>) {
  const stored: Values = Object.assign({}, empty, ...records);
  const form = useForm<Values>({
    mode: 'onTouched',
    values: stored,
    resetOptions: { keepDirtyValues: true, keepErrors: true, keepTouched: true },
  });

  const submit = async (values: Values) => {
    try {
      await save(values, stored);
    } catch (failure) {
      onRefused(failure, form);
      return;
    }
    onSaved(values);
  };
  const { send, isSending } = useSend(() => form.handleSubmit(submit)());

  return { form, send: () => void send(), isSending };
}
