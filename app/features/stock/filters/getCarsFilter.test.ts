/*
 * Checks the complete filter for a model's cars: `gt` is 0 unless the form sets it, and empty form
 * values are left out.
 */
import { getCarsFilter } from './getCarsFilter';
import type { StockFilterValues } from './stockFilter';

it.each<[StockFilterValues | undefined, object]>([
  [undefined, { price: { gt: 0 } }],
  [{ price: { lt: 3_000_000 } }, { price: { gt: 0, lt: 3_000_000 } }],
  [{ price: { gt: 5, lt: 0 }, engine: [] }, { price: { gt: 5 } }],
  [
    { price: null, exteriors: ['red', 'white'], tags: [] },
    { price: { gt: 0 }, exterior: { eq: ['red', 'white'] } },
  ],
])('the form values %j become the filter %j', (values, filter) => {
  // Strict, so a key that is present with the value undefined also fails.
  expect(getCarsFilter('model', values)).toStrictEqual({ model: { eq: 'model' }, ...filter });
});
