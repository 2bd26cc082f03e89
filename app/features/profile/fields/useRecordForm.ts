import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
  const form = useForm<Values>({ mode: 'onTouched', defaultValues: stored });
  const [resetCount, setResetCount] = useState(0);
  const isHeld = useRef(false);

  const prints = records.map((record) => (record ? JSON.stringify(record) : ''));
  const knownPrints = useRef(prints);
  const takeRecords = useEffectEvent(() => {
    const known = knownPrints.current;
    knownPrints.current = prints;
    if (!isHeld.current && prints.some((print, index) => print && known[index] && print !== known[index])) {
      form.reset(stored);
      setResetCount((count) => count + 1);
    } else if (prints.some((print, index) => print && !known[index])) {
      form.reset(stored, { keepDirtyValues: true, keepErrors: true, keepTouched: true });
    }
  });
  const allPrints = prints.join('\n');
  useEffect(() => takeRecords(), [allPrints]);

  const submit = async (values: Values) => {
    isHeld.current = true;
    try {
      await save(values);
    } catch (failure) {
      onRefused(failure, form);
      return;
    }
    isHeld.current = false;
    onSaved(values);
  };
  const { send, isSending } = useSend(() => form.handleSubmit(submit)());

  return {
    form,
    send: () => void send(),
    isSending,
    /** A key for controls that keep a state of their own beside the field's value. */
    resetCount,
  };
}
