import { toWireText } from './address';

/** File contents, or a local file by its URI. */
export type FormFile = Blob | { uri: string; name: string; type: string };

export async function appendFormField(
  data: FormData,
  key: string,
  value: string | number | boolean | Date | FormFile,
): Promise<void> {
  if (typeof value !== 'object' || value instanceof Date) {
    data.append(key, toWireText(value));
  } else if (!('uri' in value)) {
    data.append(key, value);
  } else if ('getParts' in data) {
    // React Native's `FormData` reads the file itself when it sends the form.
    data.append(key, value as unknown as Blob);
  } else {
    const response = await fetch(value.uri);
    // 404: otherwise the error page would be uploaded as the file.
    if (!response.ok) throw new Error(`The file for "${key}" cannot be read (status ${response.status}).`);
    data.append(key, await response.blob(), value.name);
  }
}
