import { tidyNumber } from './formats/textFormats';
import { useTypedText } from './formats/useTypedText';
import { Input, type TextInputProps } from './Input';

/** An empty string means that the field is empty. */
export type NumberInputValue = number | '';

export interface NumberInputProps extends Omit<TextInputProps, 'value' | 'onChange'> {
  value?: NumberInputValue | null;
  onChange?(value: NumberInputValue): void;
}

export function readWholeNumber(text: string): NumberInputValue {
  if (text === '') return '';
  const [number = 0] = /-?\d+(\.\d+)?/.exec(tidyNumber(text)) ?? [];
  return Math.round(Number(number));
}

/** For `getHasValue` of the surrounding `InputBase`: 0 is a value too. */
export const hasNumber = (value: NumberInputValue | null | undefined) => typeof value === 'number';

/** A field for a whole number. Accepts the props that an `InputBase` passes to its control. */
export function NumberInput({ value, onChange, onBlur, ...inputProps }: NumberInputProps) {
  const { text, setTyped } = useTypedText(value ?? '', readWholeNumber);
  return (
    <Input
      {...inputProps}
      keyboardType="number-pad"
      value={text}
      onChange={(typed) => {
        setTyped(typed.replace(/[^\d.,\s-]/g, ''));
        onChange?.(readWholeNumber(typed));
      }}
      onBlur={() => {
        setTyped('');
        onBlur?.();
      }}
    />
  );
}
