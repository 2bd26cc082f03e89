import { Platform, type TextStyle } from 'react-native';

/** Lets a field of several lines grow with its text in a browser too. */
export const growingStyle: TextStyle =
  Platform.OS === 'web' ? ({ fieldSizing: 'content', resize: 'none' } as TextStyle) : {};
