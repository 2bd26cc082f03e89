import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CollectionItem } from '@/api/client/responses';
import type { StockVehicle } from '@/api/stock/vehicleRecords';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useCategoryViewReport } from '@/services/marketing/viewReports';
import { uniqueById } from '@/services/utils/values';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { PlainDivider } from '@/ui/kit/cards/PlainDivider';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getCarsFilter } from '../filters/getCarsFilter';
import { useStockFilters } from '../filters/useStockFilters';
import { CarCard } from '../lists/CarCard';
import { getPageItems } from '../queries/collections';
import { useInfiniteStockVehiclesQuery } from '../queries/listQueries';

const Separator = () => <PlainDivider style={sharedLayoutStyles.mv8} />;

export function StockListCars() {
  const { carStock, formatString, shop } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { secondary300BC } = useThemedStyles();
  const navigation = useAppNavigation();
  const params = useRouteParams('StockListCars');
  const { modelId, title = '', bodyType } = params;
  const stored = useStockFilters().filters?.[modelId];
  const query = useInfiniteStockVehiclesQuery(params.filters ?? getCarsFilter(modelId, stored));
  const cars = usePagedList(query, getPageItems<StockVehicle>);
  useCategoryViewReport('rude', modelId);

  const list = useRef<FlatList<CollectionItem<StockVehicle>>>(null);
  useEffect(() => void list.current?.scrollToOffset({ offset: 0, animated: true }), [stored]);

  const header = (
    <View style={sharedLayoutStyles.gap8}>
      <Typography size={32} accessibilityRole="header">
        {formatString(carStock.titleModel, title)}
      </Typography>
      <Typography size={14} colorVariant="SecondaryText">
        {(query.data || query.isLoading) &&
          formatString(carStock.totalInCars, query.data?.pages[0]?.total ?? 0)}
      </Typography>
      <StyledTouchableOpacity
        style={[sharedLayoutStyles.rowCenter, styles.filters, secondary300BC]}
        onPress={() => navigation.navigate('StockFilters', { filterKey: 'filterCars', ...params })}
      >
        <Typography icon={IconEnum.Filter} size={24} colorVariant="primary400" testID="FILTER_ICON" />
        <Typography>{carStock.filters.filters}</Typography>
      </StyledTouchableOpacity>
    </View>
  );

  return (
    <FullScreenBackLayout useEffectsTheme={false} testID="STOCK_CARS">
      <FlatList
        {...cars.listProps}
        ref={list}
        // Duplicates: if a car is added between the requests for two pages, another car is in both.
        data={uniqueById(cars.items)}
        keyExtractor={({ id }) => id}
        onEndReachedThreshold={1}
        contentContainerStyle={paddingBottomHorizontalGrow}
        ListHeaderComponent={header}
        ItemSeparatorComponent={Separator}
        renderItem={({ item, index }) => (
          <CarCard id={item.id} data={item.data} index={index} title={title} bodyType={bodyType} />
        )}
        ListEmptyComponent={
          <QueryView
            query={cars}
            loading={listStateLoader}
            empty={<ListStateEmpty icon={IconEnum.Sadface} title={shop.noItems} titleLevel={6} />}
          />
        }
      />
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  filters: { gap: 8, paddingVertical: 12, marginBottom: 8, borderBottomWidth: 1 },
});
