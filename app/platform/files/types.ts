/** Addresses that end with "/"; what lies in the cache may vanish whenever the system needs the room. */
export interface Folders {
  documents: string;
  cache: string;
}

/** A file on the device, as an upload names it. */
export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

export interface DownloadRequest {
  url: string;
  /** Address of the file to write; an existing one is replaced. Its folder must exist. */
  to: string;
  headers?: Record<string, string>;
  /** `total` is 0 while the length is unknown. */
  onProgress?: (received: number, total: number) => void;
}

export interface DownloadedFile {
  uri: string;
  /** An answer of 400 and above is written too: look before you use the file. */
  status: number;
}

export type DownloadFile = (request: DownloadRequest) => Promise<DownloadedFile>;

export type FileExists = (uri: string) => Promise<boolean>;

/** Names, not addresses. Rejects when there is no such folder. */
export type ListFolder = (uri: string) => Promise<string[]>;

/** With the folders above it; does nothing when it exists. */
export type CreateFolder = (uri: string) => Promise<void>;

/** A file, or a folder with all that it holds; does nothing when there is none. */
export type DeleteFile = (uri: string) => Promise<void>;

/** Gives a file another address, at which there must be none yet. */
export type MoveFile = (from: string, to: string) => Promise<void>;

/** In bytes; 0 when there is no such file. */
export type GetFileSize = (uri: string) => Promise<number>;

/** Shows the file in the system's viewer; rejects when no app can. */
export type OpenFile = (uri: string, mimeType: string) => Promise<void>;
