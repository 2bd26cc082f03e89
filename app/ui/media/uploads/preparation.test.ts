/*
 * Checks the two halves of upload preparation without real files: the size that `prepareMedia`
 * passes to the resizer, and the limits at which `getFailures` starts to refuse a file. The
 * resizer is mocked, so the first table reads the target size from its last call.
 */
import { Image } from 'react-native';

import { resizeImage } from '@/platform/imageTools';
import type { PickedMedia } from '@/platform/photoPicker/types';

import { getFailures, type MediaValidator } from './mediaValidators';
import { prepareMedia } from './prepareMedia';

jest.mock('@/platform/imageTools', () => ({ resizeImage: jest.fn(async () => ({ uri: 'copy' })) }));

it.each([
  [4000, 3000, 1920, 1440],
  [3000, 4000, 1440, 1920],
  [3000, 3000, 1920, 1920],
  [800, 600, 800, 600],
  // The picker did not report the size; the file has 1000 × 500.
  [0, 0, 1000, 500],
])('scales a photo of %d × %d to %d × %d', async (width, height, newWidth, newHeight) => {
  // Only the row with 0 × 0 gets here, since a known size is used unmeasured. Its 1000 × 500 stays
  // as it is, because 1920 / 1000 is above 1 and the scale is capped at 1.
  jest.spyOn(Image, 'getSize').mockImplementation((_uri, report) => report(1000, 500));
  await prepareMedia('photo', { uri: 'photo', width, height } as PickedMedia);
  expect(resizeImage).toHaveBeenLastCalledWith('photo', { width: newWidth, height: newHeight });
});

it.each<[MediaValidator['type'], number, Partial<PickedMedia>, boolean]>([
  ['maxDuration', 31, { duration: 31 }, true],
  ['maxDuration', 31, { duration: 31.1 }, false],
  ['minDuration', 3, { duration: 3 }, true],
  ['maxSize', 40_000, { fileSize: 40_000 * 1024 }, false],
  ['maxSize', 40_000, { fileSize: 40_000 * 1024 - 1 }, true],
  ['minSize', 10, { fileSize: 10 * 1024 }, false],
])('%s %d accepts %j: %s', (type, value, media, passes) => {
  // The zeros fill in the field that a row leaves out; the row's own value overrides them because
  // it is spread last.
  const failures = getFailures({ fileSize: 0, duration: 0, ...media }, [{ type, value, title: 'no' }]);
  expect(failures).toEqual(passes ? [] : ['no']);
});
