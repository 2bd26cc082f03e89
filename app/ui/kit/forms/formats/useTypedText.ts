import { useState } from 'react';

/**
 * Keeps the text of a number field as typed until the field loses the focus: the number alone does not contain a
 * decimal point at its end.
 */
export function useTypedText<Value>(value: Value, read: (text: string) => Value) {
  const [typed, setTyped] = useState('');
  return { text: read(typed) === value ? typed : String(value ?? ''), setTyped };
}
