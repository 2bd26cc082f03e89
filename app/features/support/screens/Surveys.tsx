import { useState } from 'react';
import { type ListRenderItem, StyleSheet, View } from 'react-native';

import type { ClosedSurvey } from '@/api/forms/surveyRecords';
import { useUserCarsMaintenancesQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useLSCarsInfiniteQuery } from '@/features/cars/lsCarQueries';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { whileOnline } from '@/services/query/whileOnline';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { Empty } from '@/ui/kit/listStates/Empty';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { type OpenSurveyItem, useGetAllOpenSurveysQuery, useGetCustomSurveysOpenQuery } from '../openSurveys';
import { SurveysClosedListItem } from '../surveys/list/SurveysClosedListItem';
import { SurveysOpenListItem } from '../surveys/list/SurveysOpenListItem';
import { SurveyTabSwitcher } from '../surveys/list/SurveyTabSwitcher';
import { useGetSurveysClosedQuery } from '../surveys/queries';

const renderItem: ListRenderItem<OpenSurveyItem | ClosedSurvey> = ({ item }) =>
  'triggerType' in item ? <SurveysOpenListItem {...item} /> : <SurveysClosedListItem {...item} />;

const loader = <Empty isLoading containerStyle={sharedLayoutStyles.flexGrow} />;

export function Surveys() {
  const { appSurvey } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const [isActived, setIsActived] = useState(true);

  // Guests can open this screen with a deep link.
  const enabled = !!useAuth().isAuth;
  const open = useGetAllOpenSurveysQuery().data;
  const custom = useGetCustomSurveysOpenQuery({ enabled });
  const visits = useUserCarsMaintenancesQuery();
  const cars = useLSCarsInfiniteQuery();
  const closedQuery = useGetSurveysClosedQuery({ enabled });
  const closed = usePagedList(closedQuery);

  const refresh = () =>
    whileOnline(
      Promise.all(
        [custom, visits, closedQuery].filter(({ isEnabled }) => isEnabled).map((query) => query.refetch()),
      ),
    );

  const openSources = { query: custom, needs: [visits, cars] };
  const emptyView = isActived ? (
    <QueryView
      key="open"
      {...openSources}
      loading={loader}
      empty={closedQuery.isLoading ? loader : <NothingFound />}
    />
  ) : (
    <QueryView key="closed" query={closed} loading={loader} empty={<NothingFound />} />
  );
  // Below the list, show the error of a failed source of surveys.
  const footer = isActived
    ? open.length > 0 && <QueryView {...openSources} isCompact loading={null} />
    : closed.listProps.ListFooterComponent;

  return (
    <FullScreenBackLayout title={appSurvey.availableSurveys} useEffectsTheme={false}>
      <SurveyTabSwitcher isActived={isActived} setIsActived={setIsActived} />
      <FlatList<OpenSurveyItem | ClosedSurvey>
        key={String(isActived)}
        data={isActived ? open : closed.items}
        keyExtractor={({ id }) => id}
        renderItem={renderItem}
        contentContainerStyle={[sharedLayoutStyles.paddingHorizontal, styles.list]}
        refreshControl={<CustomRefreshControl onRefresh={refresh} />}
        ListEmptyComponent={emptyView}
        ListFooterComponent={<View style={paddingBottom}>{footer}</View>}
        onEndReached={closed.loadMore}
        onEndReachedThreshold={1}
      />
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, gap: 16, paddingTop: 24, paddingBottom: 8 } });
