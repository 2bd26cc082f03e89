import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ShopTreeCategoryResponse } from '@/api/shop/catalogRecords';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsShopEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { layoutPadding, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Sections } from '@/ui/kit/boundaries/Sections';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { KeyboardAwareScrollView } from '@/ui/kit/keyboard/KeyboardAwareScrollView';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

import { CategoryChoice } from '../filters/CategoryChoice';
import { FilterBlock } from '../filters/FilterBlock';
import {
  convertProductFiltersFormDataToContext,
  getProductFiltersDefaultValues,
  getRootCategoryIds,
  type ProductFiltersFormData,
  type ShopFilterEntries,
  type ShopFilterValue,
} from '../filterState/filterConversions';
import { useListFilters } from '../filterState/useListFilters';
import { useGetProductFiltersQuery, useShopRootTreeCategoriesQuery } from '../queries/catalogueQueries';

/** For comparing forms. Categories are sorted, because their order does not matter. */
const describe = (form: ProductFiltersFormData) =>
  JSON.stringify({ ...form, categoryIds: form.categoryIds.map(({ id }) => String(id)).sort() });

export function ProductFilters() {
  const { carStock, common, shop } = useLocale().translations;
  const { marginBottomHorizontal } = useSafeAreaStyles();
  const { close } = useSafeNavigation();
  const { filters: base, mode } = useRouteParams('ProductFilters') ?? {};
  const applied = useListFilters({ filters: base, mode });
  const filtersQuery = useGetProductFiltersQuery(base);
  const categoriesQuery = useShopRootTreeCategoriesQuery(getRootCategoryIds(base));
  const { status, failure, retry } = useQueryState(filtersQuery, categoriesQuery);
  const filters = filtersQuery.data?.filter(({ code }) => code !== 'out_of_stock');

  // No react-hook-form: it would read codes and ids with dots or digits as paths.
  const [edits, setEdits] = useState<Partial<ProductFiltersFormData>>({});
  const [isReset, setIsReset] = useState(false);
  const baseline = getProductFiltersDefaultValues(applied.selectedCategories, filters, applied.filters);
  const start = isReset ? getProductFiltersDefaultValues<ShopTreeCategoryResponse>([], filters) : baseline;
  const form = { ...start, ...edits } as ProductFiltersFormData;

  const reset = () => {
    setEdits({});
    setIsReset(true);
  };

  const apply = () => {
    // If the filters could not be loaded, keep those that are applied.
    const entries: ShopFilterEntries = filters || isReset ? {} : { ...applied.filters };
    for (const code of Object.keys(form)) {
      const value = convertProductFiltersFormDataToContext(form, code);
      if (value !== undefined) entries[code] = { code, value };
    }
    void trackAnalyticsEvent(AnalyticsShopEnum.ApplyFilters);
    applied.saveCategories(form.categoryIds);
    applied.saveFilters(entries);
    close();
  };

  return (
    <FullScreenBackLayout
      testID="PRODUCT_FILTERS"
      renderTopBar={
        <TopBar title={carStock.filters.filters}>
          <StyledTouchableOpacity hitSlop={UXTapZone} onPress={reset}>
            <Typography size={14} colorVariant="SecondaryText">
              {shop.reset}
            </Typography>
          </StyledTouchableOpacity>
        </TopBar>
      }
    >
      <KeyboardAwareScrollView style={sharedLayoutStyles.flex} contentContainerStyle={styles.body}>
        {status === 'loading' && listStateLoader}
        {status === 'offline' && <LoadFailure isCompact />}
        {status === 'failed' && <LoadFailure isCompact failure={failure} onRetry={retry} />}
        {!!categoriesQuery.data?.length && (
          <Typography size={16} accessibilityRole="header" style={styles.heading}>
            {shop.categories}
          </Typography>
        )}
        <Sections>
          {categoriesQuery.data?.map((category) => (
            <CategoryChoice
              key={category.id}
              category={category}
              chosen={form.categoryIds}
              onChange={(categoryIds) => setEdits((known) => ({ ...known, categoryIds }))}
            />
          ))}
          {filters?.map((filter) => (
            <FilterBlock
              key={filter.code}
              filter={filter}
              value={form[filter.code] as ShopFilterValue | undefined}
              onChange={(value) => setEdits((known) => ({ ...known, [filter.code]: value }))}
            />
          ))}
        </Sections>
      </KeyboardAwareScrollView>
      <View style={marginBottomHorizontal}>
        <TypographicButton isDisabled={describe(form) === describe(baseline)} onClick={apply}>
          {common.apply}
        </TypographicButton>
      </View>
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: layoutPadding, paddingBottom: 16 },
  heading: { marginTop: 8, marginBottom: 12 },
});
