export interface PriceRange {
  gt?: number;
  lt?: number;
}

/** The values of the filter form: lists of ids, a price range and a model. */
export type StockFilterValues = { price?: PriceRange | null } & Record<string, unknown>;

const QUERY_NAMES: Readonly<Record<string, string>> = { exteriors: 'exterior', versions: 'version' };

const isEmpty = (value: unknown) => (Array.isArray(value) ? value.length === 0 : !value);

/** Converts the form's values to a filter of the API: removes empty values and renames fields. */
export function filterEmptyValues({ price, ...values }: StockFilterValues): Record<string, unknown> {
  const filter = Object.entries(values)
    .filter(([, value]) => !isEmpty(value))
    .map(([name, value]) => [QUERY_NAMES[name] ?? name, name === 'model' ? value : { eq: value }]);
  const bounds = price && Object.fromEntries(Object.entries(price).filter(([, bound]) => bound));
  return { ...Object.fromEntries(filter), ...(bounds && { price: bounds }) };
}
