/*
 * Implements the file functions on the browser's origin private file system. Each URI is resolved
 * to a parent folder handle and a name, on which the operation then works. Missing entries show up
 * as a `NotFoundError`, which some functions turn into a normal result and others pass on.
 */
import {
  BROWSER_FILES,
  getFileName,
  createTemporaryUrl,
  locate,
  openFolder,
  readBlob,
  saveFile,
} from './browserFiles';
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

export const folders: Folders = {
  documents: `${BROWSER_FILES}documents/`,
  cache: `${BROWSER_FILES}cache/`,
};

const isMissing = (error: unknown) => error instanceof DOMException && error.name === 'NotFoundError';

// On a phone these two folders always exist.
const ensureFolders = () =>
  Promise.all([openFolder(folders.documents, true), openFolder(folders.cache, true)]);

export const downloadFile: DownloadFile = async ({ url, to, headers, onProgress }) => {
  // Must come before `locate`, which creates no folders and would reject on first use.
  await ensureFolders();
  const response = await fetch(url, { headers });
  // A missing header gives 0, and so does one that is not a number.
  const total = Number(response.headers.get('content-length')) || 0;
  const { parent, name } = await locate(to);
  // The stream starts empty, so nothing of an existing file remains. The new content replaces the
  // old only when the stream is closed.
  const target = await (await parent.getFileHandle(name, { create: true })).createWritable();
  let received = 0;
  // Passes the chunks on unchanged and only counts them. Without `enqueue` the file would stay
  // empty.
  const counter = new TransformStream<Uint8Array, Uint8Array>({
    transform(chunk, controller) {
      received += chunk.byteLength;
      onProgress?.(received, total);
      controller.enqueue(chunk);
    },
  });
  // `pipeTo` closes the target at the end of the body. A response without a body needs the
  // explicit close.
  if (response.body) await response.body.pipeThrough(counter).pipeTo(target);
  else await target.close();
  return { uri: to, status: response.status };
};

export const fileExists: FileExists = async (uri) => {
  try {
    const { parent, name } = await locate(uri);
    // Comparing names finds files and folders alike, whereas `getFileHandle` would reject for a
    // folder.
    for await (const key of parent.keys()) if (key === name) return true;
    return false;
  } catch (error) {
    // A parent folder is missing, so the file is too.
    if (isMissing(error)) return false;
    throw error;
  }
};

export const listFolder: ListFolder = async (uri) => {
  await ensureFolders();
  const folder = await openFolder(uri);
  const names: string[] = [];
  for await (const name of folder.keys()) names.push(name);
  return names;
};

export const createFolder: CreateFolder = async (uri) => {
  await openFolder(uri, true);
};

export const deleteFile: DeleteFile = async (uri) => {
  try {
    const { parent, name } = await locate(uri);
    // `recursive` is needed for folders that are not empty.
    await parent.removeEntry(name, { recursive: true });
  } catch (error) {
    if (!isMissing(error)) throw error;
  }
};

/** `move` exists in browsers, but not in TypeScript's types yet. */
type MovableFile = FileSystemFileHandle & {
  move(folder: FileSystemDirectoryHandle, name: string): Promise<void>;
};

export const moveFile: MoveFile = async (from, to) => {
  // Both parent folders must exist, because `locate` does not create them.
  const [source, target] = await Promise.all([locate(from), locate(to)]);
  const file = (await source.parent.getFileHandle(source.name)) as MovableFile;
  await file.move(target.parent, target.name);
};

export const getFileSize: GetFileSize = async (uri) => {
  try {
    return (await readBlob(uri)).size;
  } catch (error) {
    // Only a missing file counts as 0 bytes; other errors reach the caller.
    if (isMissing(error)) return 0;
    throw error;
  }
};

export const openFile: OpenFile = async (uri, mimeType) => {
  // The new blob carries the caller's MIME type, by which the browser decides how to show it.
  const content = new Blob([await readBlob(uri)], { type: mimeType });
  // Popup blocker: some time after the tap no new tab can be opened, but a download still works.
  if (!window.open(createTemporaryUrl(content), '_blank')) saveFile(content, getFileName(uri));
};
