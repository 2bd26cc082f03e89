import { KeyboardController } from 'react-native-keyboard-controller';

/** Moves the focus from the current text field to the one after it. */
export const focusNextField = () => KeyboardController.setFocusTo('next');
