import { type FieldValues, useForm, type UseFormReturn } from 'react-hook-form';

import { useSend } from '@/ui/kit/requests/useSend';

interface RecordFormOptions<Values extends FieldValues> {
  /** Values of the fields whose record has not loaded. */
  empty: Values;
  /** Loaded values; undefined for a record that has not loaded. */
  records: readonly (Partial<Values> | null | undefined)[];
  /** `stored` contains the loaded values, so that only changed fields are sent. */
  save: (values: Values, stored: Values) => Promise<unknown>;
  onSaved: (values: Values) => void;
  onError: (failure: unknown, form: UseFormReturn<Values>) => void;
}

/**
 * Form for data from several queries. A record that loads late or changes fills only fields that the user has not
 * edited.
 */
export function useRecordForm<Values extends FieldValues>({
  empty,
  records,
  save,
  onSaved,
  onError,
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
      onError(failure, form);
      return;
    }
    onSaved(values);
  };
  const { send, isSending } = useSend(() => form.handleSubmit(submit)());

  return { form, send: () => void send(), isSending };
}
