import { act, renderHook } from '@testing-library/react-native';

import { useReportPhotos } from './useReportPhotos';

let mockPicked: string[] = [];
const mockUploads = new Map<string, { finish: () => void; fail: () => void }>();

jest.mock('@/ui/media/uploads/usePhotoUpload', () => ({
  usePhotoUpload: () => ({ choosePhoto: async () => ({ assets: mockPicked.map((name) => ({ name })) }) }),
}));
jest.mock('./reportFiles', () => ({
  uploadAttachment: ({ name }: { name: string }) =>
    new Promise((resolve, reject) => {
      mockUploads.set(name, {
        finish: () => resolve({ id: name }),
        fail: () => reject(new Error('refused')),
      });
    }),
}));

function start() {
  mockUploads.clear();
  const onFailure = jest.fn();
  const { result } = renderHook(() => useReportPhotos(onFailure));
  const pick = (...names: string[]) =>
    act(async () => {
      mockPicked = names;
      result.current.add();
    });
  const end = (how: 'finish' | 'fail', ...names: string[]) =>
    act(async () => names.forEach((name) => mockUploads.get(name)?.[how]()));
  return { result, onFailure, pick, end };
}

it('combines overlapping selections up to five photos, and `whenUploaded` waits for them', async () => {
  const { result, pick, end } = start();
  await pick('a', 'b', 'c');
  await pick('d', 'e', 'f');
  expect([...mockUploads.keys()]).toEqual(['a', 'b', 'c', 'd', 'e']);
  expect(result.current.isOverLimit).toBe(true);

  const waiting = result.current.whenUploaded();
  await end('finish', 'e', 'd');
  await end('finish', 'a', 'b', 'c');
  expect((await waiting)?.map(({ id }) => id)).toEqual(['d', 'e', 'a', 'b', 'c']);

  act(() => result.current.remove('a'));
  expect([result.current.files.length, result.current.isOverLimit]).toEqual([4, false]);
});

it('drops the whole selection after a failed upload, and only the waiting `whenUploaded` resolves with null', async () => {
  const { result, onFailure, pick, end } = start();
  await pick('a', 'b');
  const waiting = result.current.whenUploaded();
  await end('finish', 'a');
  await end('fail', 'b');

  expect(await waiting).toBeNull();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(result.current.uploading).toBe(0);
  expect(await result.current.whenUploaded()).toEqual([]);
});
