import { extractCarImageOrFallback, toCarImagesMap } from './carImageMap';

const picture = (x3: string, version: number, color: number) => ({
  image: { fullUrlOriginal: '', fullUrlPresets: { x3 }, width: 1, height: 1 },
  model: { lsId: '8', brand: { lsId: '301' } },
  version: { lsId: version },
  color: { lsId: color },
});
const map = toCarImagesMap([
  { ...picture('no image', 11, 1), image: null },
  picture('first of the family', 11, 5),
  picture('first of the version', 12, 5),
  picture('own colour', 12, 7),
]);

test.each([
  [{ familyId: 8, versionId: 12, colorId: 7 }, 'own colour'],
  [{ familyId: 8, versionId: 12, colorId: 9 }, 'first of the version'],
  [{ familyId: 8, versionId: 13, colorId: 7 }, 'first of the family'],
  [{ familyId: 8, versionId: null, colorId: null }, 'first of the family'],
  [{ familyId: 9, versionId: 12, colorId: 7 }, undefined],
])('picture of %j: %s', (car, expected) => {
  expect(extractCarImageOrFallback({ brandId: 301, ...car }, map)).toBe(expected);
});
