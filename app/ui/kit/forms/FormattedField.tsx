/*
 * Links a text field to the hook that formats its text; the hook's props come after the caller's
 * and therefore win.
 */
import type { TextFormat } from './formats/textFormats';
import { useFormattedText } from './formats/useFormattedText';
import { TextField, type TextFieldProps } from './TextField';

export interface FormattedFieldProps extends Omit<TextFieldProps, 'selection' | 'onChange'> {
  format: TextFormat;
  value: string;
  onChangeText: (text: string) => void;
}

export function FormattedField({
  format,
  value,
  onChangeText,
  onSelectionChange,
  ...fieldProps
}: FormattedFieldProps) {
  const formattedText = useFormattedText(format, value, onChangeText);
  return (
    <TextField
      {...fieldProps}
      {...formattedText}
      onSelectionChange={(event) => {
        // Replaces the handler from the spread above, so the hook must be called here, before the
        // caller's own handler.
        formattedText.onSelectionChange(event);
        onSelectionChange?.(event);
      }}
    />
  );
}
