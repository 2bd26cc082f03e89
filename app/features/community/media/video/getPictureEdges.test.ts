/*
 * Checks the margins left around a contained picture in a fixed box.
 */
import { getPictureEdges } from './getPictureEdges';

const box = { width: 400, height: 600 };

// For the wide one, the scale is 400 / 1600 = 0.25, the shown height 225 and the margin (600 -
// 225) / 2 = 187.5.
it.each([
  ['a wide one', { width: 1600, height: 900 }, { left: 0, top: 187.5 }],
  ['a tall one', { width: 100, height: 300 }, { left: 100, top: 0 }],
  ['one of the same shape', { width: 800, height: 1200 }, { left: 0, top: 0 }],
  ['one of unknown size', undefined, { left: 0, top: 0 }],
  ['one without a size', { width: 0, height: 0 }, { left: 0, top: 0 }],
])('finds the edges of %s', (_name, picture, { left, top }) => {
  expect(getPictureEdges(box, picture)).toEqual({ left, right: left, top, bottom: top });
});
