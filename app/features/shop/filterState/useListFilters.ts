import { useCategoryFilters } from './ShopFiltersProvider';
import type { ShopRouteParams } from '../routeParams';

/** What is applied to the list that these route parameters stand for. */
export const useListFilters = ({ filters, mode }: NonNullable<ShopRouteParams['ProductFilters']>) =>
  useCategoryFilters(filters?.rootCategoryId ?? filters?.rootCategoryIds, mode);
