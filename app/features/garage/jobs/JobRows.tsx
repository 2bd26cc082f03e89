import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import type { PagedList } from '@/ui/kit/requests/usePagedList';

interface JobRowsProps<Row> {
  list: PagedList<Row>;
  renderRow: (row: Row) => ReactElement;
}

export function JobRows<Row extends { id: string }>({ list, renderRow }: JobRowsProps<Row>) {
  const { common } = useLocale().translations;
  const { commonList, flexGrow } = sharedLayoutStyles;
  return (
    <FlatList
      {...list.listProps}
      // No pull-to-refresh for a disabled query: `refetch` would load it anyway.
      refreshControl={list.isEnabled ? list.listProps.refreshControl : undefined}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => renderRow(item)}
      keyboardDismissMode="on-drag"
      contentContainerStyle={[commonList, styles.rows]}
      ListEmptyComponent={
        <QueryView
          query={list}
          loading={<Empty isLoading containerStyle={flexGrow} />}
          empty={
            <Empty text={common.nothingFound} textColorVariant="SecondaryText" containerStyle={flexGrow} />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({ rows: { gap: 12, paddingBottom: 32 } });
