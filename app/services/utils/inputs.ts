import { useState } from 'react';
import type { KeyboardTypeOptions, TextInputProps } from 'react-native';

/** `textContentType` is the iOS name of `autoComplete`. */
export const getAutoCompleteProps = (
  autoComplete: TextInputProps['autoComplete'],
  _textContentType?: TextInputProps['textContentType'],
) => ({ autoComplete });

const PLATE_TEMPLATE = 'А777АА7777';

/** Changes the keyboard between letters and digits, depending on the cursor position in a licence plate. */
export function useLicencePlateKeyboard() {
  const [keyboardType, setKeyboardType] = useState<KeyboardTypeOptions>('default');
  const handleSelectionChange = (position = 0) =>
    setKeyboardType(/[A-Za-zА-Яа-я]/.test(PLATE_TEMPLATE.charAt(position)) ? 'default' : 'phone-pad');
  return { keyboardType, handleSelectionChange };
}

export function useLicencePlateField() {
  const { keyboardType, handleSelectionChange } = useLicencePlateKeyboard();
  return {
    maxLength: 9,
    autoCapitalize: 'characters',
    autoComplete: 'off',
    autoCorrect: false,
    keyboardType,
    onSelectionChange: ({ nativeEvent }) => handleSelectionChange(nativeEvent.selection.start),
  } satisfies TextInputProps;
}
