/*
 * Loads the publications that match a filter and shows them in a list, whose empty slot displays
 * the loading, error and "nothing found" states. How an item looks is left to the parent's
 * `renderItem`.
 */
import { type FlatListProps } from 'react-native';

import type { PublicationResponse } from '@/api/content/publicationRecords';
import { useLocale } from '@/services/locale/useLocale';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { type PublicationFilter, usePublicationsQuery } from '../queries';

/**
 * `data` is left out because the query supplies it. The remaining props are spread last, so they
 * replace the defaults: a parent with its own `contentContainerStyle` loses the safe area padding
 * set here.
 */
interface PublicationListProps extends Omit<FlatListProps<PublicationResponse>, 'data'> {
  filter: PublicationFilter;
  /** Shows no spinner and no "nothing found". Errors are still shown. */
  isQuiet?: boolean;
}

export function PublicationList({ filter, isQuiet = false, ...listProps }: PublicationListProps) {
  const { common } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  // The query's state is visible only while there are no items. If a later refetch fails, the
  // items already loaded stay on the screen.
  const query = usePublicationsQuery(filter);
  const nothingFound = (
    <ListStateEmpty icon={IconEnum.Sadface} title={common.nothingFound} titleColorVariant="SecondaryText" />
  );

  return (
    <FlatList
      contentContainerStyle={paddingBottomHorizontalGrow}
      data={query.data}
      keyExtractor={({ id }) => id}
      ListEmptyComponent={
        <QueryView
          query={query}
          loading={isQuiet ? null : listStateLoader}
          empty={isQuiet ? null : nothingFound}
        />
      }
      {...listProps}
    />
  );
}
