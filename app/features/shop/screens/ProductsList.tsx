import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';

import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useCategoryViewReport } from '@/services/marketing/viewReports';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { useSearchField } from '@/ui/kit/forms/useSearchField';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { IconEnum } from '@/ui/theme/icons';

import { ActiveFilterChips } from '../catalogue/ActiveFilterChips';
import { ProductsListItem } from '../catalogue/ProductsListItem';
import { ShopTopBar } from '../catalogue/ShopTopBar';
import { getEcomScreen } from '../ecommerce/ecomRecords';
import { useTrackEcomOpenPage } from '../ecommerce/ecomTracking';
import { convertCategoryContextTypeToRequest } from '../filterState/filterConversions';
import { useListFilters } from '../filterState/useListFilters';
import { useProductsListInfiniteQuery } from '../queries/catalogueQueries';

const SEARCH_DEBOUNCE_MS = 500;

const renderTile: ListRenderItem<ShopProductResponse> = ({ item, index }) => (
  <ProductsListItem product={item} testID={`PRODUCT_ITEM_${index + 1}`} />
);

export function ProductsList() {
  const { shop } = useLocale().translations;
  const { paddingBottomGrow } = useSafeAreaStyles();
  const navigation = useAppNavigation();
  const { title, filters, mode, isAutoSearchFocus } = useRouteParams('ProductsList') ?? {};
  const name = filters?.name ?? '';
  const applied = useListFilters({ filters, mode });
  const categoryIds = applied.selectedCategories.map(({ id }) => id);

  const filter = {
    ...filters,
    name,
    ...(categoryIds.length > 0 && { categoryIds }),
    ...convertCategoryContextTypeToRequest(applied.filters),
  };
  const query = useProductsListInfiniteQuery(filter);
  const products = usePagedList(query);
  const search = useSearchField(
    (text) => navigation.setParams({ filters: { ...filters, name: text } }),
    SEARCH_DEBOUNCE_MS,
  );

  // Scroll to the top for each search: the list stays mounted and would keep its scroll position.
  const grid = useRef<FlatList<ShopProductResponse>>(null);
  const choice = JSON.stringify(filter);
  useEffect(() => void grid.current?.scrollToOffset({ offset: 0, animated: false }), [choice]);

  useTrackEcomOpenPage({ ...getEcomScreen(useRoute()), searchQuery: name }, [name]);
  useCategoryViewReport('arvel', filters?.rootCategoryId);

  return (
    <FullScreenBackLayout
      isBackgroundStaticImage
      testID="PRODUCTS_LIST"
      renderTopBar={<ShopTopBar title={title} />}
    >
      <SearchInput
        {...search}
        placeholder={shop.search}
        autoFocus={isAutoSearchFocus}
        isLoading={query.isPlaceholderData}
        containerStyle={styles.search}
      />
      <ActiveFilterChips applied={applied} />
      <FlatList
        {...products.listProps}
        ref={grid}
        numColumns={2}
        keyboardDismissMode="on-drag"
        onEndReachedThreshold={0.4}
        testID="PRODUCTS_GRID"
        contentContainerStyle={paddingBottomGrow}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderTile}
        ListEmptyComponent={
          <QueryView
            query={products}
            loading={<Empty isLoading containerStyle={styles.empty} />}
            empty={<Empty icon={IconEnum.Sadface} text={shop.noItems} containerStyle={styles.empty} />}
          />
        }
      />
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: layoutPadding, marginBottom: 12 },
  empty: { flex: 1, padding: 24 },
});
