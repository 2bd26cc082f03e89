import { Platform, type TextStyle } from 'react-native';

/** Makes a multi-line field grow with its text in a browser, as it does on the phone. */
export const growingStyle: TextStyle =
  Platform.OS === 'web' ? ({ fieldSizing: 'content', resize: 'none' } as TextStyle) : {};
