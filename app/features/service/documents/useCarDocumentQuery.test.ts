import { deleteFile, downloadFile } from '@/platform/files';
import { localizedStrings } from '@/services/locale/localizedStrings';

import { downloadDocument } from './useCarDocumentQuery';

jest.mock('@/platform/files', () => ({
  folders: { cache: 'file:///cache/', documents: 'file:///documents/' },
  createFolder: jest.fn(),
  downloadFile: jest.fn(),
  deleteFile: jest.fn(async () => undefined),
}));
jest.mock('@/services/auth/tokens/accessTokens', () => ({ getAccessToken: async () => 'renewed' }));

const download = jest.mocked(downloadFile);
const answerWith = (status: number) => download.mockImplementation(async ({ to }) => ({ uri: to, status }));
const book = { basePath: 'https://api/garage', uri: 'v1/Book', filename: 'Book' };

beforeEach(() => jest.clearAllMocks());

test.each([
  [
    { queryParams: { carId: 7 } },
    { url: 'https://api/garage/v1/Book?carId=7', headers: { Authorization: 'Bearer renewed' } },
  ],
  [
    { uri: '/terms', disableAuth: true },
    { url: 'https://api/garage/terms', headers: undefined },
  ],
  [{ filename: 'Книжка Моя ласточка' }, { to: 'file:///cache/personal/Книжка Моя ласточка.pdf' }],
  [{ filename: '../..\\documents/50%2F#1?' }, { to: 'file:///cache/personal/documents502F1.pdf' }],
  [{ filename: '..' }, { to: 'file:///cache/personal/_.pdf' }],
])('%j is downloaded as %j', async (request, expected) => {
  answerWith(200);
  await downloadDocument({ ...book, ...request });
  expect(download.mock.calls[0]?.[0]).toMatchObject(expected);
});

test.each([
  [404, 'Not found'],
  [500, '500 - Error occurred when trying to load document'],
])('the body of a refusal with %i is not kept as the document', async (status, message) => {
  answerWith(status);
  await expect(downloadDocument(book)).rejects.toThrow(message);
  expect(deleteFile).toHaveBeenCalledWith('file:///cache/personal/Book.pdf');
});

test("a lost connection is told in the user's words", async () => {
  download.mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(downloadDocument(book)).rejects.toThrow(localizedStrings.connection.notConnection);
});
