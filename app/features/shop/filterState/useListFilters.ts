/*
 * Finds a list's filters from its route parameters, preferring the single root category.
 */
import { useCategoryFilters } from './ShopFiltersProvider';
import type { ShopRouteParams } from '../routeParams';

export const useListFilters = ({ filters, mode }: NonNullable<ShopRouteParams['ProductFilters']>) =>
  useCategoryFilters(filters?.rootCategoryId ?? filters?.rootCategoryIds, mode);
