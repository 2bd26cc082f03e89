/*
 * On the phone, the keyboard library finds and focuses the next field.
 */
import { KeyboardController } from 'react-native-keyboard-controller';

export const focusNextField = () => KeyboardController.setFocusTo('next');
