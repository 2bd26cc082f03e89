import { useEffect } from 'react';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

import { IS_ANDROID_ELEVEN_OR_HIGHER } from './keyboardTiming';

/**
 * Keeps the window from moving for the keyboard, for a bar that follows the keyboard by itself. Call it after
 * `useKeyboardAnimation`, whose own mode stays where the system reports the keyboard in no other.
 */
export function useStillWindow(): void {
  useEffect(() => {
    if (!IS_ANDROID_ELEVEN_OR_HIGHER) return undefined;
    KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_NOTHING);
    return () => KeyboardController.setDefaultMode();
  }, []);
}
