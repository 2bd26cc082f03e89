/*
 * Moves shop filters between the service's descriptions, the form values, the stored entries and
 * the request body. The form is filled from the descriptions and the stored entries, and its
 * values are converted back for storage. A request can be built from the form or from the stored
 * entries, with different handling of empty ranges. No filter type travels with a value, so its
 * runtime shape decides how it is converted.
 */
import type {
  ShopCatalogFilterBodyDto,
  ShopCatalogFilterRange,
  ShopFilterResponse,
  ShopTreeCategoryResponse,
} from '@/api/shop/catalogRecords';
import { ShopFilterResponseTypeEnum } from '@/api/shop/enumerations';

/** Keys are option ids. */
export type ShopFilterOptions = Record<string, boolean>;

export type ShopFilterValue = boolean | ShopCatalogFilterRange | ShopFilterOptions;

export interface ShopFilterEntry {
  code: string;
  /** For options, contains only the chosen ones. */
  value?: ShopFilterValue;
}

/** The applied filters of one list, by filter code. */
export type ShopFilterEntries = Record<string, ShopFilterEntry | undefined>;

/** Keys are filter codes, plus `categoryIds`. */
export interface ProductFiltersFormData<Category = ShopTreeCategoryResponse> {
  /**
   * TypeScript applies this signature to `categoryIds` too, so it has to admit the category array.
   */
  [code: string]: ShopFilterValue | Category[] | undefined;
  categoryIds: Category[];
}

export interface ShopActiveFilter {
  /** Id of the chosen option. */
  filterName: string;
  filterValue: boolean;
  code: string;
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/**
 * Both keys must exist, but their values may be null, so a range without limits still counts as a
 * range.
 */
export const isShopCatalogFilterPrice = (value: unknown): value is ShopCatalogFilterRange =>
  isObject(value) && 'from' in value && 'to' in value;

/**
 * Looks at the first value only. An empty record fails the check, and so does an array of
 * categories or ids.
 */
const isCheckboxesRecord = (value: unknown): value is ShopFilterOptions =>
  isObject(value) && typeof Object.values(value)[0] === 'boolean';

/**
 * For example, { 11: false, '1.5': true } gives ['1.5'].
 */
const getChosenIds = (options: ShopFilterOptions) => Object.keys(options).filter((id) => options[id]);

function getDefaultValue({ type, value: options }: ShopFilterResponse, stored?: ShopFilterValue) {
  switch (type) {
    case ShopFilterResponseTypeEnum.Range:
      return stored || { from: null, to: null };
    case ShopFilterResponseTypeEnum.CheckboxGroup:
    case ShopFilterResponseTypeEnum.Color:
      // Undefined tells the caller to leave this filter out of the form.
      if (!options?.length) return undefined;
      // The key alone marks an option as chosen, because stored records hold only chosen ones.
      // Stored ids that the service no longer offers are dropped.
      return Object.fromEntries(options.map(({ id }) => [id, isObject(stored) && Object.hasOwn(stored, id)]));
    default:
      return stored === true;
  }
}

export function getProductFiltersDefaultValues<Category>(
  categoryIds: Category[],
  filters: readonly ShopFilterResponse[] = [],
  stored: ShopFilterEntries = {},
): ProductFiltersFormData<Category> {
  const values = filters
    .map((filter) => [filter.code, getDefaultValue(filter, stored[filter.code]?.value)] as const)
    .filter(([, value]) => value !== undefined);
  // `categoryIds` comes last, so a filter with that code can't replace it.
  return { ...Object.fromEntries(values), categoryIds };
}

/** Returns undefined for the categories, which are stored separately. */
export function convertProductFiltersFormDataToContext(
  form: ProductFiltersFormData<unknown>,
  code: string,
): ShopFilterValue | undefined {
  const value = form[code];
  if (typeof value === 'boolean' || isShopCatalogFilterPrice(value)) return value;
  if (!isCheckboxesRecord(value)) return undefined;
  // Drops the unticked options. If all are unticked the result is {}, which clears the earlier
  // choice when stored.
  return Object.fromEntries(getChosenIds(value).map((id) => [id, true]));
}

export function convertProductFiltersFormDataToRequest(
  form: ProductFiltersFormData<string>,
): ShopCatalogFilterBodyDto {
  const request: ShopCatalogFilterBodyDto = {};
  for (const [code, value] of Object.entries(form)) {
    if (typeof value === 'boolean') {
      request[code] = value;
    } else if (Array.isArray(value) || isCheckboxesRecord(value)) {
      // An array here is the list of category ids, which is sent unchanged.
      const ids = Array.isArray(value) ? value : getChosenIds(value);
      if (ids.length) request[code] = ids;
    } else if (value?.from || value?.to) {
      // One nonzero limit is enough to send the range, and the other is kept as it is: { from: 0,
      // to: 900 } keeps its 0.
      request[code] = { from: value.from ?? null, to: value.to ?? null };
    }
  }
  return request;
}

export function convertCategoryContextTypeToRequest(stored: ShopFilterEntries): ShopCatalogFilterBodyDto {
  const request: ShopCatalogFilterBodyDto = {};
  for (const [code, entry] of Object.entries(stored)) {
    const value = entry?.value;
    // Unlike the conversion from the form, this sends a stored range even when both limits are
    // null.
    if (typeof value === 'boolean' || isShopCatalogFilterPrice(value)) request[code] = value;
    else if (value && getChosenIds(value).length) request[code] = getChosenIds(value);
  }
  return request;
}

/** Active means: a flag that is on, a chosen option, or a limit other than 0. */
export const isAnyFilterActive = (stored: ShopFilterEntries): boolean =>
  Object.values(stored).some(
    (entry) => entry?.value === true || Object.values(entry?.value || {}).some(Boolean),
  );

/** Merges `rootCategoryIds` and `rootCategoryId` into one list of strings without duplicates. */
export const getRootCategoryIds = ({ rootCategoryIds, rootCategoryId }: ShopCatalogFilterBodyDto = {}) => [
  ...new Set([...(rootCategoryIds ?? []), ...(rootCategoryId ? [rootCategoryId] : [])].map(String)),
];

export const getShopActiveFilters = (stored: ShopFilterEntries): ShopActiveFilter[] =>
  Object.values(stored).flatMap((entry) => {
    // Flags and ranges yield no entry, since only chosen options are listed.
    if (!entry || !isObject(entry.value) || 'from' in entry.value) return [];
    return getChosenIds(entry.value).map((filterName) => ({
      filterName,
      filterValue: true,
      code: entry.code,
    }));
  });
