import { deleteFile, downloadFile, openFile } from '@/platform/files';

import { checkIsManualOutdated, downloadManual } from './storedManuals';

const mockDisk = new Set<string>();

jest.mock('@/platform/files', () => ({
  folders: { documents: 'file:///documents/' },
  createFolder: async () => undefined,
  fileExists: async () => true,
  listFolder: async (folder: string) =>
    [...mockDisk].filter((uri) => uri.startsWith(`${folder}/`)).map((uri) => uri.slice(folder.length + 1)),
  moveFile: async (from: string, to: string) => mockDisk.delete(from) && mockDisk.add(to),
  deleteFile: jest.fn(async (uri: string) => mockDisk.delete(uri)),
  downloadFile: jest.fn(),
  openFile: jest.fn(),
}));
jest.mock('@/services/logger/aLogger');

const FOLDER = 'file:///documents/regulations/m/';
const copy = (fileId: string) => `Руководство по эксплуатации_${fileId}_05.03.2026.pdf`;
const store = (...names: string[]) => names.forEach((name) => mockDisk.add(FOLDER + name));
const stored = () => [...mockDisk].map((uri) => uri.replace(FOLDER, ''));

function download(status: number | Promise<number>, fileId = '8', manualId = 'm') {
  jest.mocked(downloadFile).mockImplementation(async ({ to }) => {
    mockDisk.add(to);
    return { uri: to, status: await status };
  });
  const file = { fileId, fullUrl: 'https://host/manual', fileDate: '2026-03-05T12:00:00' };
  return downloadManual(manualId, file, () => undefined);
}

beforeEach(() => {
  mockDisk.clear();
  jest.clearAllMocks();
});

test.each([
  [[], null],
  [['notes.pdf', 'a_7_b.txt'], null],
  [[copy('7')], false],
  [[copy('17')], true],
  [[copy('6'), copy('7')], false],
])('with %j stored, file 7 is outdated: %s', async (names, isOutdated) => {
  store(...names);
  expect(await checkIsManualOutdated('m', '7')).toBe(isOutdated);
});

test.each([
  ['takes the place of all that was there', 200, [copy('8')]],
  ['that is refused leaves the folder as it was', 404, [copy('7'), 'notes.txt']],
])('a download %s', async (_, status, names) => {
  store(copy('7'), 'notes.txt');
  await download(status).catch(() => undefined);
  expect(stored()).toEqual(names);
});

test('a download that never ends does not pass for a copy', async () => {
  void download(new Promise(() => undefined));
  await new Promise(setImmediate);
  expect([mockDisk.size, await checkIsManualOutdated('m', '8')]).toEqual([1, null]);
});

test('an old copy that will not go does not cost the new one', async () => {
  store(copy('7'));
  jest.mocked(deleteFile).mockRejectedValueOnce(new Error('Busy'));
  await download(200);
  expect(stored()).toEqual([copy('7'), copy('8')]);
  expect(openFile).toHaveBeenCalledWith(FOLDER + copy('8'), 'application/pdf');
});

test('ids from the server cannot lead out of the folder', async () => {
  await download(200, '../8', '../m');
  expect(stored()).toEqual([copy('8')]);
});
