/*
 * Holds the applied filters and chosen categories of product lists in memory, in two records that
 * share the same slot keys. The hook derives a slot from the root category or the mode, then
 * returns its contents with save functions bound to it. Lists that resolve to one slot therefore
 * see each other's changes at once.
 */
import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';

import type { ShopTreeCategoryResponse } from '@/api/shop/catalogRecords';
import type { RouteId } from '@/navigation/routeId';

import type { ShopFilterEntries } from './filterConversions';
import { ShopFilterProductsMode } from './ShopFilterProductsMode';

type Slots<Value> = Record<string, Value | undefined>;
/**
 * Accepts only an updater function, so each save builds on the latest slots and not on those of an
 * older render.
 */
type SetSlots<Value> = (change: (current: Slots<Value>) => Slots<Value>) => void;

interface ShopFiltersContextValue {
  filters: Slots<ShopFilterEntries>;
  selectedCategories: Slots<ShopTreeCategoryResponse[]>;
  setFilters: SetSlots<ShopFilterEntries>;
  setSelectedCategories: SetSlots<ShopTreeCategoryResponse[]>;
}

/**
 * Without a provider, reads give empty values and saves do nothing.
 */
const ShopFiltersContext = createContext<ShopFiltersContextValue>({
  filters: {},
  selectedCategories: {},
  setFilters: () => undefined,
  setSelectedCategories: () => undefined,
});

/**
 * A shared constant keeps the reference stable for an unsaved slot, so effects and memos that
 * depend on it don't rerun.
 */
const noFilters: ShopFilterEntries = {};
const noCategories: ShopTreeCategoryResponse[] = [];

/** Keeps the filters of each product list until the app is closed. */
export function ShopFiltersProvider({ children }: PropsWithChildren) {
  const [filters, setFilters] = useState<Slots<ShopFilterEntries>>({});
  const [selectedCategories, setSelectedCategories] = useState<Slots<ShopTreeCategoryResponse[]>>({});

  const value = useMemo(
    () => ({ filters, selectedCategories, setFilters, setSelectedCategories }),
    [filters, selectedCategories],
  );
  return <ShopFiltersContext.Provider value={value}>{children}</ShopFiltersContext.Provider>;
}

/** A list with one root category has its own filters. All other lists share the filters of their mode. */
export function useCategoryFilters(
  categoryKey?: RouteId | readonly RouteId[] | null,
  mode = ShopFilterProductsMode.Default,
) {
  const { filters, selectedCategories, setFilters, setSelectedCategories } = useContext(ShopFiltersContext);
  // `typeof null` is 'object', so null falls back to the mode just as an array does.
  const key = categoryKey === undefined || typeof categoryKey === 'object' ? mode : String(categoryKey);
  return {
    filters: filters[key] ?? noFilters,
    selectedCategories: selectedCategories[key] ?? noCategories,
    // Replaces the whole entry of this slot and leaves the other slots as they were.
    saveFilters: (entries: ShopFilterEntries) => setFilters((slots) => ({ ...slots, [key]: entries })),
    saveCategories: (categories: ShopTreeCategoryResponse[]) =>
      setSelectedCategories((slots) => ({ ...slots, [key]: categories })),
  };
}
