/*
 * Checks that a server URL turns into a file name inside the documents folder, and that an error
 * status rejects and deletes what was saved.
 */
import { deleteFile, downloadFile } from '@/platform/files';

import { urlToLocalPath } from './urlToLocalPath';

// A URL that contains "refused" answers 403, so the URL alone selects the error path.
jest.mock('@/platform/files', () => ({
  folders: { documents: 'file:///docs/' },
  createFolder: jest.fn(),
  downloadFile: jest.fn(async ({ url, to }) => ({ uri: to, status: url.includes('refused') ? 403 : 200 })),
  deleteFile: jest.fn(),
}));

// `%` becomes `_` and leading dots are cut, so ".." leaves nothing and falls back to "file".
test.each([
  ['https://host/images/a/b.jpg?size=1#x', 'file:///docs/personal/b.jpg'],
  ['https://host/images/..%2F..%2Fstores%2Fprofile', 'file:///docs/personal/_2F.._2Fstores_2Fprofile'],
  ['https://host/images/..', 'file:///docs/personal/file'],
])('saves %s in the documents folder', async (url, path) => {
  await expect(urlToLocalPath({ token: 't', url })).resolves.toBe(path);
  expect(downloadFile).toHaveBeenLastCalledWith({ url, to: path, headers: { Authorization: 'Bearer t' } });
});

test('rejects an error page', async () => {
  await expect(urlToLocalPath({ token: 't', url: 'https://host/refused.jpg' })).rejects.toThrow('403');
  expect(deleteFile).toHaveBeenCalledWith('file:///docs/personal/refused.jpg');
});
