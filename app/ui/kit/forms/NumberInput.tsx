import { Input, type TextInputProps } from './Input';

/** The empty text stands for an empty field. */
export type NumberInputValue = number | '';

export interface NumberInputProps extends Omit<TextInputProps, 'value' | 'onChange'> {
  value?: NumberInputValue | null;
  onChange?(value: NumberInputValue): void;
}

export function readWholeNumber(text: string): NumberInputValue {
  if (text === '') return '';
  const number = Number(text);
  return Math.round(Number.isFinite(number) ? number : Number(text.replace(/\D/g, '')));
}

/** For `getHasValue` of the frame around it: 0 fills the field, too. */
export const hasNumber = (value: NumberInputValue | null | undefined) => typeof value === 'number';

/** A field for a whole number. Takes the control record of an `InputBase`. */
export function NumberInput({ value, onChange, ...inputProps }: NumberInputProps) {
  return (
    <Input
      {...inputProps}
      keyboardType="number-pad"
      value={String(value ?? '')}
      onChange={(text) => onChange?.(readWholeNumber(text))}
    />
  );
}
