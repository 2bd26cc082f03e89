import { deleteFile } from '@/platform/files';
import { APP_DOCS_DIR } from '@/services/constants/files';
import { downloadPersonalFile } from '@/services/storage/personalFiles';

// Path traversal: encoded slashes and dots in the server's file name must not lead to another folder.
const getFileName = (url: string): string => {
  const segment = url.replace(/[?#].*$/, '').replace(/^.*\//, '');
  return segment.replace(/[^\w.-]/g, '_').replace(/^\.+/, '') || 'file';
};

/** Downloads a file that requires the access token. Returns its "file://" URI. */
export async function urlToLocalPath({ token, url }: { token: string; url: string }): Promise<string> {
  const { uri, status } = await downloadPersonalFile(APP_DOCS_DIR, getFileName(url), {
    url,
    headers: { Authorization: `Bearer ${token}` },
  });
  if (status >= 400) {
    await deleteFile(uri);
    throw new Error(`The download failed with status ${status}`);
  }
  return uri;
}
