import { useState } from 'react';

/** A number does not tell of a point behind it, so its text stays as it is typed until the field is left. */
export function useTypedText<Value>(value: Value, read: (text: string) => Value) {
  const [typed, setTyped] = useState('');
  return { text: read(typed) === value ? typed : String(value ?? ''), setTyped };
}
