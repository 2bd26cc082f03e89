import { useState } from 'react';
import type { KeyboardTypeOptions, TextInputProps } from 'react-native';

/** Autofill settings of a text field. The second kind is the name that other platforms have for the first. */
export const getAutoCompleteProps = (
  autoComplete: TextInputProps['autoComplete'],
  _textContentType?: TextInputProps['textContentType'],
) => ({ autoComplete });

const PLATE_TEMPLATE = 'А777АА7777';

/** Switches between letters and digits as the cursor moves along a licence plate. */
export function useLicencePlateKeyboard() {
  const [keyboardType, setKeyboardType] = useState<KeyboardTypeOptions>('default');
  const handleSelectionChange = (position = 0) =>
    setKeyboardType(/[A-Za-zА-Яа-я]/.test(PLATE_TEMPLATE.charAt(position)) ? 'default' : 'phone-pad');
  return { keyboardType, handleSelectionChange };
}

/** Props of a field for a licence plate. */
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
