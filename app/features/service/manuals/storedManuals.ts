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

/** Holds the copies of one manual; after a download, only the new one. */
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

/** Null when no copy is stored, true when only copies of other files are. */
export async function checkIsManualOutdated(manualId: string, fileId: string): Promise<boolean | null> {
  const copies = await listCopies(manualId);
  return copies.length > 0 ? !copies.some(isCopyOf(fileId)) : null;
}

/** Whether there was a copy to open. Never fails. */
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
  /** When the file was made. */
  fileDate: string;
}

const deleteOrWarn = (uri: string) => deleteFile(uri).catch((failure: unknown) => void aLogger.warn(failure));

/** Opens the stored copy of a file, after downloading it if there is none. `onProgress` gets whole percents. */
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
    await fetchWhole(fullUrl, uri, onProgress);
    // An old copy that will not go is no reason to lose the new one.
    await Promise.all(earlierNames.map((name) => deleteOrWarn(`${folder}/${name}`)));
  }
  onProgress(100);
  await openDocument({ uri }, PDF_FORMAT);
  return { wasFromCache: !!storedName };
}

/** The file gets its name only when it is whole: what a closed app leaves behind must not pass for a copy. */
async function fetchWhole(url: string, uri: string, onProgress: (percent: number) => void): Promise<void> {
  const unfinished = `${uri}.part`;
  onProgress(0);
  try {
    // No header of ours: the host may be anybody's.
    const { status } = await downloadFile({
      url,
      to: unfinished,
      onProgress: (received, total) =>
        onProgress(total > 0 ? Math.min(Math.round((received / total) * 100), 100) : 0),
    });
    if (status >= 400) throw new Error(status === 404 ? 'Not found' : `${status} - The download was refused`);
    await moveFile(unfinished, uri);
  } catch (failure) {
    onProgress(0);
    await deleteOrWarn(unfinished);
    throw failure;
  }
}
