import { deleteFile, downloadFile } from '@/platform/files';
import { localizedStrings } from '@/services/locale/localizedStrings';

import { downloadDocument } from './useCarDocumentQuery';

jest.mock('@/platform/files', () => ({
  folders: { cache: 'file:///cache/', documents: 'file:///documents/' },
  createFolder: jest.fn(),
  downloadFile: jest.fn(),
  deleteFile: jest.fn(async () => undefined),
}));
jest.mock('@/services/auth/tokens/accessTokens', () => ({ getAccessToken: async () => 'token' }));

const download = jest.mocked(downloadFile);
const respondWith = (status: number) => download.mockImplementation(async ({ to }) => ({ uri: to, status }));
const book = { basePath: 'https://api/garage', uri: 'v1/Book', filename: 'Book' };

beforeEach(() => jest.clearAllMocks());

test.each([
  [
    { queryParams: { carId: 7 } },
    { url: 'https://api/garage/v1/Book?carId=7', headers: { Authorization: 'Bearer token' } },
  ],
  [
    { uri: '/terms', disableAuth: true },
    { url: 'https://api/garage/terms', headers: undefined },
  ],
  [{ filename: 'Книжка Моя ласточка' }, { to: 'file:///cache/personal/Книжка Моя ласточка.pdf' }],
  [{ filename: '../..\\documents/50%2F#1?' }, { to: 'file:///cache/personal/documents502F1.pdf' }],
  [{ filename: '..' }, { to: 'file:///cache/personal/_.pdf' }],
])('downloads %j with %j', async (request, expected) => {
  respondWith(200);
  await downloadDocument({ ...book, ...request });
  expect(download.mock.calls[0]?.[0]).toMatchObject(expected);
});

test.each([
  [404, 'Not found'],
  [500, '500 - Error occurred when trying to load document'],
])('deletes the file after an error response with %i', async (status, message) => {
  respondWith(status);
  await expect(downloadDocument(book)).rejects.toThrow(message);
  expect(deleteFile).toHaveBeenCalledWith('file:///cache/personal/Book.pdf');
});

test('fails with a translated message without a connection', async () => {
  download.mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(downloadDocument(book)).rejects.toThrow(localizedStrings.connection.notConnection);
});
