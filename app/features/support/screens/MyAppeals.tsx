/*
 * Lists the user's appeals as cards, with a button below the list that opens the form for a new
 * one. One query supplies the cards, the pull to refresh and the placeholder for a list without
 * items.
 */
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { whileOnline } from '@/services/query/whileOnline';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { AppealCard } from '../appeals/AppealCard';
import { useGetAppealsListQuery } from '../appeals/queries';

export function MyAppeals() {
  const { appeals, common } = useLocale().translations;
  const navigation = useAppNavigation();
  const query = useGetAppealsListQuery();

  // The list shows its empty component whenever there are no items, including while the data is
  // still undefined, so QueryView covers loading, failure and an empty result there. Once cards
  // are loaded, a failed refresh leaves them in place. The content style with flexGrow lets the
  // placeholder use the full height, and the button stays outside the list so that it does not
  // scroll away.
  return (
    <FullScreenBackLayout withSafeAreaBottom title={appeals.title}>
      <FlatList
        data={query.data}
        keyExtractor={({ FeedbackId }) => String(FeedbackId)}
        renderItem={({ item }) => <AppealCard {...item} />}
        refreshControl={<CustomRefreshControl onRefresh={() => whileOnline(query.refetch())} />}
        contentContainerStyle={[
          sharedLayoutStyles.flexGrow,
          sharedLayoutStyles.paddingHorizontal,
          sharedLayoutStyles.pt8,
          sharedLayoutStyles.gap12,
        ]}
        ListEmptyComponent={
          <QueryView
            query={query}
            loading={listStateLoader}
            empty={<ListStateEmpty title={common.nothingFound} />}
          />
        }
      />
      <ButtonWithText
        text={appeals.createAppeal}
        style={[sharedLayoutStyles.marginHorizontal, sharedLayoutStyles.mt12]}
        onPress={() => navigation.navigate('AppealCreate')}
      />
    </FullScreenBackLayout>
  );
}
