/*
 * Checks that empty strings, empty lists and zero bounds disappear, that `model` is not wrapped in
 * `eq`, and that plural form names become singular.
 */
import { filterEmptyValues } from './stockFilter';

test('removes empty values', () => {
  const values = { price: { gt: 0, lt: 5 }, exteriors: [], versions: [7], colour: '', model: { eq: 1 } };
  expect(filterEmptyValues(values)).toEqual({ price: { lt: 5 }, version: { eq: [7] }, model: { eq: 1 } });
  expect(filterEmptyValues({ price: { gt: 0 }, exteriors: [1] })).toEqual({
    price: {},
    exterior: { eq: [1] },
  });
  expect(filterEmptyValues({ price: null })).toEqual({});
});
