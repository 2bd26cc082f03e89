import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { useFillScreen } from '@/ui/kit/lists/useFillScreen';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { ModelCard } from '../lists/ModelCard';
import { useStockModels } from '../lists/useStockModels';

/** The models that dealers have in stock. */
export function StockListModels() {
  const { carStock, common } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { models, needs, entries, refresh } = useStockModels();
  // Some cards render nothing, so a page can be shorter than the screen. Then load the next one.
  const filling = useFillScreen(models.loadMore);

  return (
    <FullScreenBackLayout testID="STOCK_MODELS">
      <FlatList
        {...models.listProps}
        {...filling}
        data={entries}
        keyExtractor={({ id }) => id}
        onEndReachedThreshold={0.4}
        refreshControl={<CustomRefreshControl onRefresh={refresh} />}
        contentContainerStyle={paddingBottomHorizontalGrow}
        ListHeaderComponent={
          <Typography size={32} accessibilityRole="header" testID="STOCK_LIST_TITLE">
            {carStock.title}
          </Typography>
        }
        renderItem={({ item, index }) => (
          <ModelCard
            data={item.data}
            modelId={item.id}
            isFirst={index === 0}
            testID={`CAR_MODEL_${index + 1}`}
          />
        )}
        ListEmptyComponent={
          <QueryView
            query={models}
            needs={needs}
            loading={listStateLoader}
            empty={<ListStateEmpty icon={IconEnum.Sadface} title={common.nothingFound} titleLevel={6} />}
          />
        }
      />
    </FullScreenBackLayout>
  );
}
