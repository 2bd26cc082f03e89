/*
 * Copies and reads text with `expo-clipboard`, whose errors are passed on to the caller.
 */
import { getStringAsync, setStringAsync } from 'expo-clipboard';

import type { CopyText, ReadCopiedText } from './types';

export const copyText: CopyText = async (text) => {
  await setStringAsync(text);
};

export const readCopiedText: ReadCopiedText = () => getStringAsync();
