import { StyleSheet, View } from 'react-native';

import { localizedStrings } from '@/services/locale/localizedStrings';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { ErrorMessage } from './ErrorMessage';
import { TextField, type TextFieldProps } from './TextField';

export interface CommentFieldProps extends Omit<TextFieldProps, 'value' | 'defaultValue' | 'onChange'> {
  /** Required, because the field has no label of its own. Use the question or title above it. */
  accessibilityLabel: string;
  value?: string | null;
  onChange?(value: string): void;
  error?: string;
}

/** A text box that grows with its text up to a maximum height, and then scrolls. */
export function CommentField({ value, onChange, error, style, ...fieldProps }: CommentFieldProps) {
  const { red300 } = useAppTheme();

  return (
    <View style={styles.container}>
      <TextField
        multiline
        isFixedHeight={false}
        autoCapitalize="sentences"
        textAlignVertical="top"
        placeholder={localizedStrings.system.input.enterText}
        borderColor={error && red300}
        endSpace={12}
        accessibilityHint={error}
        {...{ 'aria-invalid': Boolean(error) }}
        {...fieldProps}
        value={value ?? ''}
        onChangeText={(text) => onChange?.(text)}
        style={[styles.field, style]}
      />
      <ErrorMessage message={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { gap: 4 },
  field: {
    minHeight: 44,
    maxHeight: 140,
    paddingVertical: 12,
    paddingStart: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
});
