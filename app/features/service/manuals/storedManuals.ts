import {
  createFolder,
  deleteFile,
  downloadFile,
  fileExists,
  folders,
  listFolder,
  moveFile,
} from '@/platform/files';
import { aLogger } from '@/services/logger/aLogger';
import { formatDate } from '@/services/utils/dates';

import { openDocument } from '../documents/openDocument';
import { toPathSegment } from '../documents/toPathSegment';

const PDF_FORMAT = 'pdf';

/** The folder for the files of one manual. Contains only the newest file after a download. */
export const getManualsDirectory = (manualId: string) =>
  `${folders.documents}regulations/${toPathSegment(manualId)}`;

function getCopyName(fileId: string, fileDate: string): string {
  const day = formatDate(fileDate, 'dd.MM.yyyy');
  return `Руководство по эксплуатации_${toPathSegment(fileId)}_${day}.${PDF_FORMAT}`;
}

const isManualPdf = (name: string) => name.endsWith(`.${PDF_FORMAT}`) && name.includes('_');

const isCopyOf = (fileId: string) => (name: string) =>
  isManualPdf(name) && name.includes(`_${toPathSegment(fileId)}_`);

async function listCopies(manualId: string): Promise<string[]> {
  const folder = getManualsDirectory(manualId);
  return (await fileExists(folder)) ? (await listFolder(folder)).filter(isManualPdf) : [];
}

/** Null if no file is stored, true if only files with other ids are stored. */
export async function checkIsManualOutdated(manualId: string, fileId: string): Promise<boolean | null> {
  const copies = await listCopies(manualId);
  return copies.length > 0 ? !copies.some(isCopyOf(fileId)) : null;
}

/** Resolves to false if no file is stored. Never rejects. */
export async function openFirstStoredManual(manualId: string): Promise<boolean> {
  const name = await listCopies(manualId).then(
    ([first]) => first,
    (failure) => void aLogger.warn(failure),
  );
  if (name) await openDocument({ uri: `${getManualsDirectory(manualId)}/${name}` }, PDF_FORMAT);
  return !!name;
}

export interface ManualDownload {
  fileId: string;
  fullUrl: string;
  /** When the file was created. */
  fileDate: string;
}

const deleteOrWarn = (uri: string) => deleteFile(uri).catch((failure: unknown) => void aLogger.warn(failure));

/** Opens the stored file, or downloads it first. `onProgress` gets integers from 0 to 100. */
export async function downloadManual(
  manualId: string,
  { fileId, fullUrl, fileDate }: ManualDownload,
  onProgress: (percent: number) => void,
) {
  const folder = getManualsDirectory(manualId);
  await createFolder(folder);
  const earlierNames = await listFolder(folder);
  const storedName = earlierNames.find(isCopyOf(fileId));
  const uri = `${folder}/${storedName ?? getCopyName(fileId, fileDate)}`;

  if (!storedName) {
    await downloadComplete(fullUrl, uri, onProgress);
    // Only a warning if an old file cannot be deleted: the new one is fine.
    await Promise.all(earlierNames.map((name) => deleteOrWarn(`${folder}/${name}`)));
  }
  onProgress(100);
  await openDocument({ uri }, PDF_FORMAT);
  return { wasFromCache: !!storedName };
}

/**
 * Downloads to a ".part" file first: if the app is closed meanwhile, an incomplete file must not look like a manual.
 */
async function downloadComplete(
  url: string,
  uri: string,
  onProgress: (percent: number) => void,
): Promise<void> {
  const partialUri = `${uri}.part`;
  onProgress(0);
  try {
    // Security: no Authorization header, because the URL may belong to another host.
    const { status } = await downloadFile({
      url,
      to: partialUri,
      onProgress: (received, total) =>
        onProgress(total > 0 ? Math.min(Math.round((received / total) * 100), 100) : 0),
    });
    if (status >= 400) throw new Error(status === 404 ? 'Not found' : `${status} - The download failed`);
    await moveFile(partialUri, uri);
  } catch (failure) {
    onProgress(0);
    await deleteOrWarn(partialUri);
    throw failure;
  }
}
