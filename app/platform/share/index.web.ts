import { copyText } from '../clipboard';
import type { ShareFile, ShareText } from './types';
import { getFileName, readBlob, saveFile } from '../files/browserFiles';

const isAbort = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

export const shareText: ShareText = async ({ title, message, url }) => {
  if (typeof navigator.share === 'function') {
    try {
      await navigator.share({ title, text: message, url });
      return 'shared';
    } catch (error) {
      if (isAbort(error)) return 'dismissed';
      // The browser refuses without a fresh press; copying may still work.
    }
  }
  await copyText([message, url].filter(Boolean).join('\n'));
  return 'copied';
};

export const shareFile: ShareFile = async (uri, mimeType) => {
  const blob = await readBlob(uri);
  const file = new File([blob], getFileName(uri), { type: mimeType ?? blob.type });
  try {
    if (navigator.canShare?.({ files: [file] })) return await navigator.share({ files: [file] });
  } catch (error) {
    if (isAbort(error)) return;
  }
  // Desktop browsers share no files, and the others none long after the press.
  saveFile(file, file.name);
};
