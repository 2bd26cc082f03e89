/*
 * Checks which root category ids `getShopLists` gives each list for a guest, for an owner of one
 * brand, and for a partial or absent configuration.
 */
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { getShopLists } from './shopLists';

const roots = { ARVEL: { driver: 1, vehicle: 2 }, LUNARO: { driver: 3, vehicle: 4 } };
const all = ['1', '2', '3', '4'];

it.each([
  ['a guest', roots, undefined, { topPreview: all, top: all, search: all, vehicle: ['4', '2'] }],
  ['an owner of one brand', roots, BrandConfigEnum.Lunaro, { topPreview: ['3', '4'], top: undefined }],
  ['an incomplete configuration', { ARVEL: roots.ARVEL }, undefined, { driver: ['1'], lunaro: [] }],
  [
    'no configuration',
    undefined,
    undefined,
    { search: [], topPreview: [], top: undefined, driver: undefined },
  ],
])('chooses the root categories for %s', (_, given, mainBrand, expected) => {
  // Only the ids of each filter are compared, so `tabs` is not covered. Lists that a case does not
  // name are ignored, but a list named with undefined must really be undefined.
  const lists = Object.entries(getShopLists(given, mainBrand));
  expect(Object.fromEntries(lists.map(([name, list]) => [name, list.rootCategoryIds]))).toMatchObject(
    expected,
  );
});
