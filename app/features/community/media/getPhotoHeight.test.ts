/*
 * Checks photo heights on a screen 360 wide, including crop frames, narrower photos and missing
 * sizes.
 */
import { getPhotoHeight } from './getPhotoHeight';

// For the 296 wide case, 296 × 4000 / 3000 = 394.67, which is under the frame limit of 640.
test.each([
  [4000, 3000, 'square', 'cover', 360, 360],
  [4000, 3000, 'square', 'contain', 360, 270],
  [4000, 3000, 'rectangle', 'cover', 360, 640],
  [3000, 4000, 'square', 'contain', 360, 360],
  [3000, 4000, 'rectangle', 'cover', 360, 480],
  [3000, 4000, 'rectangle', 'cover', 296, 394.67],
  [1000, 4000, 'rectangle', 'contain', 360, 640],
  [0, 3000, 'rectangle', 'contain', 360, 640],
  [undefined, undefined, undefined, undefined, 360, 360],
] as const)(
  '%s by %s as %s and %s, %i wide, is %d high',
  (width, height, aspectRatio, resizeMode, shownWidth, expected) => {
    expect(getPhotoHeight({ width, height, aspectRatio, resizeMode }, 360, shownWidth)).toBeCloseTo(expected);
  },
);
