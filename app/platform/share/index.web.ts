import { copyText } from '../clipboard';
import { readBlob } from '../files/browserFiles';
import { UnavailableError } from '../UnavailableError';
import type { ShareFile, ShareText } from './types';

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
  const name = decodeURIComponent(uri.split('/').pop() || 'file');
  const files = [new File([blob], name, { type: mimeType ?? blob.type })];
  if (!navigator.canShare?.({ files })) throw new UnavailableError('Sharing files');
  try {
    await navigator.share({ files });
  } catch (error) {
    if (!isAbort(error)) throw error;
  }
};
