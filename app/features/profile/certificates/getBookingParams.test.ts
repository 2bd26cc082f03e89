import { getBookingParams } from './getBookingParams';

test.each([
  [{ lsId: '70101' }, '2', { carId: 70101, categoryId: 2 }],
  [null, undefined, {}],
  [{ lsId: null }, 'soon', {}],
])('books the car %j in the category %j with %j', (entityData, category, params) => {
  expect(getBookingParams({ entityData }, category)).toEqual(params);
});
