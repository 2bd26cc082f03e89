import type { CollectionFilter } from '@/api/client/defineCollectionApi';

import { type StockFilterValues, filterEmptyValues } from './stockFilter';

/** The filter for a model's cars. Excludes cars without a price. */
export function getCarsFilter(modelId: string, values: StockFilterValues = {}): CollectionFilter {
  const { price, ...choices } = filterEmptyValues(values) as CollectionFilter;
  return { model: { eq: modelId }, price: { ...price, gt: price?.gt ?? 0 }, ...choices };
}
