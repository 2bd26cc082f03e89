/*
 * Opens the system's document picker and converts its result. A cancelled picker has null assets,
 * which become an empty list.
 */
import { getDocumentAsync } from 'expo-document-picker';

import type { PickFiles } from './types';

export const pickFiles: PickFiles = async ({ types, isMultiple = false } = {}) => {
  const { assets } = await getDocumentAsync({ type: types, multiple: isMultiple, base64: false });
  return (assets ?? []).map(({ uri, name, mimeType, size }) => ({
    uri,
    name,
    type: mimeType ?? 'application/octet-stream',
    size: size ?? 0,
  }));
};
