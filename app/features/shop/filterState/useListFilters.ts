import { useCategoryFilters } from './ShopFiltersProvider';
import type { ShopRouteParams } from '../routeParams';

/** The applied filters of the list with these route parameters. */
export const useListFilters = ({ filters, mode }: NonNullable<ShopRouteParams['ProductFilters']>) =>
  useCategoryFilters(filters?.rootCategoryId ?? filters?.rootCategoryIds, mode);
