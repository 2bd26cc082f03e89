/*
 * Follows one choice of filters through the conversions and back to the form, then covers the edge
 * values of requests, active checks and root category ids in tables.
 */
import type { ShopFilterResponse } from '@/api/shop/catalogRecords';

import {
  convertCategoryContextTypeToRequest,
  convertProductFiltersFormDataToContext,
  convertProductFiltersFormDataToRequest,
  getProductFiltersDefaultValues,
  getRootCategoryIds,
  getShopActiveFilters,
  isAnyFilterActive,
  type ShopFilterValue,
} from './filterConversions';

const options = ['11', '1.5'].map((id) => ({ id, name: id }));
const filters: ShopFilterResponse[] = [
  { code: 'price', name: '', type: 'range' },
  { code: 'discount', name: '', type: 'checkbox' },
  { code: 'material', name: '', type: 'checkbox_group', value: options },
  { code: 'color', name: '', type: 'color', value: options },
  { code: 'size', name: '', type: 'checkbox_group', value: [] },
];
const noRange = { from: null, to: null };

it('converts a choice from the form to the stored filters, the request, the chips and back to the form', () => {
  const blank = getProductFiltersDefaultValues(['611'], filters);
  // The size filter has no options, so it gets no form field.
  expect(blank).not.toHaveProperty('size');
  const form = { ...blank, material: { 11: false, '1.5': true } };
  // `categoryIds` is stored here with an undefined value, which the request below leaves out.
  const stored = Object.fromEntries(
    Object.keys(form).map((code) => [
      code,
      { code, value: convertProductFiltersFormDataToContext(form, code) },
    ]),
  );

  // Stored ranges and flags are sent even when empty or off. The colors are missing because none
  // is chosen.
  expect(convertCategoryContextTypeToRequest(stored)).toEqual({
    price: noRange,
    discount: false,
    material: ['1.5'],
  });
  expect(getShopActiveFilters(stored)).toEqual([{ code: 'material', filterName: '1.5', filterValue: true }]);
  // Option 11 is absent from the stored record and returns to the form as false.
  expect(getProductFiltersDefaultValues(['611'], filters, stored)).toEqual(form);
});

// Empty arrays and groups without a choice are not sent, nor is a range whose limits are 0 or
// null.
it.each([
  [false, false],
  [{ a: true, b: false }, ['a']],
  [{ a: false }, undefined],
  [[], undefined],
  [{ from: 0, to: null }, undefined],
  [
    { from: null, to: 900 },
    { from: null, to: 900 },
  ],
])('sends the form value %j as %j', (value, sent) => {
  expect(convertProductFiltersFormDataToRequest({ categoryIds: [], value })).toEqual({ value: sent });
});

// One limit such as 900 is enough to count as active, while an empty option record is not.
it.each<[ShopFilterValue | undefined, boolean]>([
  [undefined, false],
  [false, false],
  [true, true],
  [noRange, false],
  [{ from: 0, to: null }, false],
  [{ from: null, to: 900 }, true],
  [{}, false],
  [{ 11: true }, true],
])('counts the stored value %j as active: %s', (value, isActive) => {
  expect(isAnyFilterActive({ code: { code: 'code', value } })).toBe(isActive);
});

// In the second row the ids become strings before duplicates are removed, so 1 and '1' merge.
it.each([
  [{ rootCategoryIds: ['1', '2'], rootCategoryId: '3' }, ['1', '2', '3']],
  [{ rootCategoryIds: [1, 2] as never, rootCategoryId: '1' }, ['1', '2']],
  [undefined, []],
])('finds the root categories of %j', (filter, ids) => {
  expect(getRootCategoryIds(filter)).toEqual(ids);
});
