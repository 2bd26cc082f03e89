export interface PriceRange {
  gt?: number;
  lt?: number;
}

/** Values of the filter form for new cars: lists of ids, a price range and a chosen model. */
export type StockFilterValues = { price?: PriceRange | null } & Record<string, unknown>;

const QUERY_NAMES: Readonly<Record<string, string>> = { exteriors: 'exterior', versions: 'version' };

const isEmpty = (value: unknown) => (Array.isArray(value) ? value.length === 0 : !value);

/** The query filter for the list of new cars: without what was left empty, under the query's names. */
export function filterEmptyValues({ price, ...values }: StockFilterValues): Record<string, unknown> {
  const filter = Object.entries(values)
    .filter(([, value]) => !isEmpty(value))
    .map(([name, value]) => [QUERY_NAMES[name] ?? name, name === 'model' ? value : { eq: value }]);
  const bounds = price && Object.fromEntries(Object.entries(price).filter(([, bound]) => bound));
  return { ...Object.fromEntries(filter), ...(bounds && { price: bounds }) };
}
