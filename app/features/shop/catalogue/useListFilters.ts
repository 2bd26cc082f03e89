import type { ShopFilterEntries } from '../filterState/filterConversions';
import { useCategoryFilters } from '../filterState/ShopFiltersProvider';
import type { ShopRouteParams } from '../routeParams';

/** What is applied to the list that these route parameters stand for. */
export const useListFilters = ({ filters, mode }: NonNullable<ShopRouteParams['ProductFilters']>) =>
  useCategoryFilters(filters?.rootCategoryId ?? filters?.rootCategoryIds, mode);

export const isAnyFilterActive = (entries: ShopFilterEntries): boolean =>
  Object.values(entries).some(
    (entry) => entry?.value === true || Object.values(entry?.value || {}).some(Boolean),
  );
