import { deleteFile } from '@/platform/files';
import { APP_DOCS_DIR } from '@/services/constants/files';
import { downloadPersonalFile } from '@/services/storage/personalFiles';

// The name comes from a server: encoded slashes or leading dots must not lead out of the folder.
const getFileName = (url: string): string => {
  const segment = url.replace(/[?#].*$/, '').replace(/^.*\//, '');
  return segment.replace(/[^\w.-]/g, '_').replace(/^\.+/, '') || 'file';
};

/** Downloads a file that only the signed-in user may read; gives its "file://" address. */
export async function urlToLocalPath({ token, url }: { token: string; url: string }): Promise<string> {
  const { uri, status } = await downloadPersonalFile(APP_DOCS_DIR, getFileName(url), {
    url,
    headers: { Authorization: `Bearer ${token}` },
  });
  if (status >= 400) {
    await deleteFile(uri);
    throw new Error(`The download was refused with status ${status}`);
  }
  return uri;
}
