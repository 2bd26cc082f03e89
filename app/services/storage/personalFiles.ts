import { CanceledError } from 'axios';

import { createFolder, deleteFile, downloadFile, folders } from '@/platform/files';
import type { DownloadedFile, DownloadRequest } from '@/platform/files/types';
import { getSessionSignal } from '@/services/auth/tokens/session';

const getPersonalFolder = (root: string) => `${root.replace(/\/$/, '')}/personal/`;

/** Folders for copies of shared, picked and edited files. Other files in the cache may still be in use. */
const COPY_FOLDERS = ['shared', 'ImagePicker', 'ImageManipulator', 'VideoThumbnails'];

/** The file is deleted at sign-out. `root` is a folder of the app, `name` must not contain a path. */
export async function downloadPersonalFile(
  root: string,
  name: string,
  request: Omit<DownloadRequest, 'to'>,
): Promise<DownloadedFile> {
  const session = getSessionSignal();
  const folder = getPersonalFolder(root);
  await createFolder(folder);
  const file = await downloadFile({ ...request, to: folder + name });
  if (!session.aborted) return file;
  await deleteFile(file.uri);
  throw new CanceledError();
}

export async function deletePersonalFiles(): Promise<void> {
  const { cache, documents } = folders;
  const copies = COPY_FOLDERS.map((name) => `${cache}${name}/`);
  await Promise.all([getPersonalFolder(cache), getPersonalFolder(documents), ...copies].map(deleteFile));
}
