import { copyText } from '../clipboard';
import type { ShareFile, ShareFiles, ShareText } from './types';
import { deleteFile } from '../files';
import { getFileName, readBlob, saveFile } from '../files/browserFiles';

const isAbort = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

export const shareText: ShareText = async ({ title, message, url }) => {
  if (typeof navigator.share === 'function') {
    try {
      await navigator.share({ title, text: message, url });
      return 'shared';
    } catch (error) {
      if (isAbort(error)) return 'dismissed';
      // Browsers allow sharing only directly after a tap. Copying may still work.
    }
  }
  await copyText([message, url].filter(Boolean).join('\n'));
  return 'copied';
};

async function readFile(uri: string, mimeType?: string): Promise<File> {
  const blob = await readBlob(uri);
  return new File([await blob.arrayBuffer()], getFileName(uri), { type: mimeType ?? blob.type });
}

async function offer(files: File[], title?: string): Promise<void> {
  try {
    if (navigator.canShare?.({ files })) return await navigator.share({ files, title });
  } catch (error) {
    if (isAbort(error)) return;
  }
  // Download the files: desktop browsers cannot share files, and mobile ones only directly after a tap.
  files.forEach((file) => saveFile(file, file.name));
}

export const shareFile: ShareFile = async (uri, mimeType) => offer([await readFile(uri, mimeType)]);

export const shareFiles: ShareFiles = async (uris, title) => {
  const files = await Promise.all(uris.map((uri) => readFile(uri)));
  await Promise.all(uris.map((uri) => deleteFile(uri)));
  await offer(files, title);
};
