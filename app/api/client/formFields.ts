import { toWireText } from './address';

/** A picked file by its local address, or its bytes. */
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
    // The phone's own form reads the file by its address while sending.
    data.append(key, value as unknown as Blob);
  } else {
    const answer = await fetch(value.uri);
    // An error page must not be uploaded in the file's place.
    if (!answer.ok) throw new Error(`The file for "${key}" cannot be read (status ${answer.status}).`);
    data.append(key, await answer.blob(), value.name);
  }
}
