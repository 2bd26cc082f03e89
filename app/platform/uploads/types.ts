export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/**
 * Appends the file to a multipart form: the phone's form takes a record with the address,
 * the browser's needs the content itself.
 */
export type AppendFile = (form: FormData, field: string, file: LocalFile) => Promise<void>;
