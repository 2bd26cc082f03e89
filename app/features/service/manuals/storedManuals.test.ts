/*
 * Runs the manual storage against a disk that exists only in memory. The file functions are
 * replaced by ones that change a set of paths, and `respond` decides how the next downloads end.
 * The tests then compare the names left in the folder, the reported progress and the opened
 * documents. The set and the mocks are shared, so they are set up again before each test.
 */
import { deleteFile, downloadFile } from '@/platform/files';

import { checkIsManualOutdated, downloadManual, openFirstStoredManual } from './storedManuals';
import { openDocument } from '../documents/openDocument';

const FOLDER = 'docs/regulations/m';
const mockDisk = new Set<string>();
/**
 * Returns names relative to the folder, in the order in which they were added.
 */
const mockList = (folder: string) =>
  [...mockDisk].filter((uri) => uri.startsWith(`${folder}/`)).map((uri) => uri.slice(folder.length + 1));

// Jest moves this call above the imports and lets the factory use outer variables only if their
// names start with "mock".
jest.mock('@/platform/files', () => ({
  folders: { documents: 'docs/' },
  createFolder: async () => undefined,
  fileExists: async (folder: string) => mockList(folder).length > 0,
  listFolder: async (folder: string) => mockList(folder),
  // Adds the target only if the source existed, so moving an absent file creates nothing.
  moveFile: async (from: string, to: string) => void (mockDisk.delete(from) && mockDisk.add(to)),
  deleteFile: jest.fn(async (uri: string) => void mockDisk.delete(uri)),
  downloadFile: jest.fn(),
}));
jest.mock('../documents/openDocument');
jest.mock('@/services/logger/aLogger');

const copy = (fileId: number) => `Руководство по эксплуатации_${fileId}_05.03.2024.pdf`;
const addFiles = (...names: string[]) => names.forEach((name) => mockDisk.add(`${FOLDER}/${name}`));
const request = { fileId: '8', fullUrl: 'https://host/8', fileDate: '2024-03-05T12:00:00' };
const download = (onProgress = jest.fn()) => downloadManual('m', request, onProgress);

const respond = (end: () => Promise<number>) =>
  jest.mocked(downloadFile).mockImplementation(async ({ to, onProgress }) => {
    // The partial file is on the disk before the download ends, so failures have something to
    // clean up.
    mockDisk.add(to);
    onProgress?.(1, 0);
    onProgress?.(1, 3);
    return { uri: to, status: await end() };
  });

// `clearAllMocks` forgets the calls but keeps implementations, so the successful response must be
// set again after a failing test.
beforeEach(() => {
  mockDisk.clear();
  jest.clearAllMocks();
  respond(async () => 200);
});

// "a_8_b.txt" has the right id but the wrong ending, and the ".part" copy does not count either.
// File 88 must not pass for file 8, hence the underscores around the id.
test.each([
  [[], null],
  [['notes.pdf', 'a_8_b.txt', `${copy(8)}.part`], null],
  [[copy(7), copy(88)], true],
  [[copy(7), copy(8)], false],
])('with the files %j, checkIsManualOutdated for file 8 is %s', async (names, isOutdated) => {
  addFiles(...names);
  expect(await checkIsManualOutdated('m', '8')).toBe(isOutdated);
  expect(await openFirstStoredManual('m')).toBe(isOutdated !== null);
});

test('deletes all other files after a download, and opens the stored file the next time', async () => {
  addFiles(copy(7), 'notes.txt', `${copy(8)}.part`);
  const onProgress = jest.fn();
  await download(onProgress);
  expect(mockList(FOLDER)).toEqual([copy(8)]);
  // 0 at the start, 0 for an unknown total, 33 for 1 of 3, and 100 before the document opens.
  expect(onProgress.mock.calls.flat()).toEqual([0, 0, 33, 100]);

  expect(await download()).toEqual({ wasFromCache: true });
  expect(downloadFile).toHaveBeenCalledTimes(1);
  expect(openDocument).toHaveBeenNthCalledWith(2, { uri: `${FOLDER}/${copy(8)}` }, 'pdf');
});

test.each([
  ['Not found', async () => 404],
  ['503 - ', async () => 503],
  ['Lost', () => Promise.reject(new Error('Lost'))],
])('keeps only the old file after the error "%s"', async (message, end) => {
  addFiles(copy(7));
  respond(end);
  await expect(download()).rejects.toThrow(message);
  expect(mockList(FOLDER)).toEqual([copy(7)]);
});

test('ignores a file whose download is not finished', async () => {
  let whileWriting;
  respond(async () => {
    whileWriting = await checkIsManualOutdated('m', '8');
    return 200;
  });
  await download();
  expect(whileWriting).toBeNull();
});

test('keeps the new file if the old one cannot be deleted', async () => {
  addFiles(copy(7));
  // Rejects only the first deletion, which is that of the old copy.
  jest.mocked(deleteFile).mockRejectedValueOnce(new Error('Busy'));
  await download();
  expect(mockList(FOLDER)).toEqual([copy(7), copy(8)]);
});

test('ids cannot lead to other folders', async () => {
  mockDisk.add('docs/diary.txt');
  await downloadManual('..', { ...request, fileId: '../../x', fileDate: '' }, jest.fn());
  expect([...mockDisk]).toEqual(['docs/diary.txt', 'docs/regulations/_/Руководство по эксплуатации_x_.pdf']);
});
