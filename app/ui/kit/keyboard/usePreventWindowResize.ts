import { useEffect } from 'react';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

import { IS_ANDROID_ELEVEN_OR_HIGHER } from './keyboardTiming';

/**
 * Prevents Android from resizing the window for the keyboard, for bars that follow the keyboard themselves. Call it
 * after `useKeyboardAnimation`. Older devices keep the input mode of that hook, the only one in which they report the
 * keyboard.
 */
export function usePreventWindowResize(): void {
  useEffect(() => {
    if (!IS_ANDROID_ELEVEN_OR_HIGHER) return undefined;
    KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_NOTHING);
    return () => KeyboardController.setDefaultMode();
  }, []);
}
