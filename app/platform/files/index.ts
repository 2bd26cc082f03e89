// The new API of expo-file-system does not return the HTTP status of a failed download.
import {
  cacheDirectory,
  createDownloadResumable,
  deleteAsync,
  documentDirectory,
  getContentUriAsync,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
  readDirectoryAsync,
} from 'expo-file-system/legacy';

import type {
  CreateFolder,
  DeleteFile,
  DownloadFile,
  FileExists,
  Folders,
  GetFileSize,
  ListFolder,
  MoveFile,
  OpenFile,
} from './types';

/**
 * Lets the app that receives the intent read the content URI.
 */
const GRANT_READ_URI_PERMISSION = 1;

/**
 * Both directories can be null in the SDK's types, hence the fallbacks.
 */
export const folders: Folders = { documents: documentDirectory ?? '', cache: cacheDirectory ?? '' };

/**
 * Resolves for any HTTP status, which it hands to the caller together with the URI.
 */
export const downloadFile: DownloadFile = async ({ url, to, headers, onProgress }) => {
  // The SDK reports an unknown total as -1, which becomes 0 here.
  const download = createDownloadResumable(url, to, { headers }, (progress) =>
    onProgress?.(progress.totalBytesWritten, Math.max(0, progress.totalBytesExpectedToWrite)),
  );
  const result = await download.downloadAsync();
  // The SDK resolves without a result when a download is paused or cancelled.
  if (!result) throw new Error('The download was stopped');
  return { uri: result.uri, status: result.status };
};

export const fileExists: FileExists = async (uri) => (await getInfoAsync(uri)).exists;

export const listFolder: ListFolder = (uri) => readDirectoryAsync(uri);

export const createFolder: CreateFolder = async (uri) => {
  // The existence check comes first, so an existing folder is left untouched.
  if (!(await fileExists(uri))) await makeDirectoryAsync(uri, { intermediates: true });
};

/**
 * Without `idempotent`, a missing file would make the call reject.
 */
export const deleteFile: DeleteFile = (uri) => deleteAsync(uri, { idempotent: true });

export const moveFile: MoveFile = (from, to) => moveAsync({ from, to });

export const getFileSize: GetFileSize = async (uri) => {
  const info = await getInfoAsync(uri);
  // The info has a size only if the file exists.
  return info.exists ? info.size : 0;
};

export const openFile: OpenFile = async (uri, mimeType) => {
  // Android: other apps can read the file only through a content URI.
  const data = await getContentUriAsync(uri);
  // Loaded only when a file is opened, so that importing this module does not need it.
  const { startActivityAsync } = await import('expo-intent-launcher');
  await startActivityAsync('android.intent.action.VIEW', {
    data,
    type: mimeType,
    flags: GRANT_READ_URI_PERMISSION,
  });
};
