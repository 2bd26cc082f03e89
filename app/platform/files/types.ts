/** URIs that end with "/". The system may delete files in the cache when it needs space. */
export interface Folders {
  documents: string;
  cache: string;
}

/** A file on the device, in the format for uploads. */
export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

export interface DownloadRequest {
  url: string;
  /** URI of the new file. An existing file is replaced. The folder must exist. */
  to: string;
  headers?: Record<string, string>;
  /** `total` is 0 if the size is unknown. */
  onProgress?: (received: number, total: number) => void;
}

export interface DownloadedFile {
  uri: string;
  /** Status 400 and above also writes a file, with the error page: check the status before you use it. */
  status: number;
}

export type DownloadFile = (request: DownloadRequest) => Promise<DownloadedFile>;

export type FileExists = (uri: string) => Promise<boolean>;

/** Returns names, not URIs. Rejects if the folder does not exist. */
export type ListFolder = (uri: string) => Promise<string[]>;

/** Also creates missing parent folders. Does nothing if the folder exists. */
export type CreateFolder = (uri: string) => Promise<void>;

/** Deletes a file, or a folder with its contents. Does nothing if it does not exist. */
export type DeleteFile = (uri: string) => Promise<void>;

/** Moves or renames a file. The new URI must not exist yet. */
export type MoveFile = (from: string, to: string) => Promise<void>;

/** Bytes. 0 if the file does not exist. */
export type GetFileSize = (uri: string) => Promise<number>;

/** Opens the file in another app. Rejects if no app can open it. */
export type OpenFile = (uri: string, mimeType: string) => Promise<void>;
