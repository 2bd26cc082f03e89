import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, type ListRenderItem, StyleSheet } from 'react-native';
import { useDebouncedCallback } from 'use-debounce';

import type { ShopProductResponse } from '@/api/shop/catalogRecords';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { getUserMarketingFields } from '@/services/marketing/getUserMarketingFields';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { IconEnum } from '@/ui/theme/icons';

import { ActiveFilterChips } from '../catalogue/ActiveFilterChips';
import { ProductsListItem } from '../catalogue/ProductsListItem';
import { ShopTopBar } from '../catalogue/ShopTopBar';
import { useListFilters } from '../catalogue/useListFilters';
import { getEcomScreen } from '../ecommerce/ecomRecords';
import { useTrackEcomOpenPage } from '../ecommerce/ecomTracking';
import { convertCategoryContextTypeToRequest } from '../filterState/filterConversions';
import { useProductsListInfiniteQuery } from '../queries/catalogueQueries';

const TYPING_PAUSE = 500;

const renderTile: ListRenderItem<ShopProductResponse> = ({ item, index }) => (
  <ProductsListItem product={item} testID={`PRODUCT_ITEM_${index + 1}`} />
);

export function ProductsList() {
  const { shop } = useLocale().translations;
  const { paddingBottomGrow } = useSafeAreaStyles();
  const { userData } = useAuth();
  const navigation = useAppNavigation();
  const { title, filters, mode, isAutoSearchFocus } = useRouteParams('ProductsList') ?? {};
  const name = filters?.name ?? '';
  const applied = useListFilters({ filters, mode });
  const categoryIds = applied.selectedCategories.map(({ id }) => id);

  const query = useProductsListInfiniteQuery({
    ...filters,
    name,
    ...(categoryIds.length > 0 && { categoryIds }),
    ...convertCategoryContextTypeToRequest(applied.filters),
  });
  const products = usePagedList(query);

  const [search, setSearch] = useState('');
  const searchSoon = useDebouncedCallback(
    (text: string) => navigation.setParams({ filters: { ...filters, name: text } }),
    TYPING_PAUSE,
  );
  const type = (text: string) => {
    setSearch(text);
    searchSoon(text);
  };

  useTrackEcomOpenPage({ ...getEcomScreen(useRoute()), searchQuery: name }, [name]);
  const tellMarketing = useEffectEvent(() => {
    executeMindboxOperation(MindboxOperationsEnum.ViewProductCategory, {
      viewProductCategory: {
        productCategory: { ids: { arvel: filters?.rootCategoryId } },
        customerAction: { customFields: getUserMarketingFields(userData) },
      },
    }).catch(aLogger.debugError);
  });
  useEffect(() => tellMarketing(), []);

  return (
    <FullScreenBackLayout
      isBackgroundStaticImage
      testID="PRODUCTS_LIST"
      renderTopBar={<ShopTopBar title={title} />}
    >
      <SearchInput
        value={search}
        placeholder={shop.search}
        autoFocus={isAutoSearchFocus}
        isLoading={query.isPlaceholderData}
        containerStyle={styles.search}
        onChange={type}
        onButtonPress={() => type('')}
      />
      <ActiveFilterChips applied={applied} />
      <FlatList
        {...products.listProps}
        numColumns={2}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onEndReachedThreshold={0.4}
        testID="PRODUCTS_GRID"
        contentContainerStyle={paddingBottomGrow}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderTile}
        ListEmptyComponent={
          <QueryView
            query={products}
            loading={<Empty isLoading />}
            empty={<Empty icon={IconEnum.Sadface} text={shop.noItems} />}
          />
        }
      />
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: layoutPadding, marginBottom: 12 } });
