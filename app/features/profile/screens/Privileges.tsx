import { useLocale } from '@/services/locale/useLocale';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { PrivilegesCardItem } from '../privileges/PrivilegesCardItem';
import { usePrivilegesInfiniteQuery } from '../queries';

export function Privileges() {
  const { profile } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const privileges = usePagedList(usePrivilegesInfiniteQuery());
  const fill = [sharedLayoutStyles.flex, sharedLayoutStyles.mh12];

  return (
    <FullScreenBackLayout renderTopBar={<HeaderWithBackButton text={profile.myPrivilege} />}>
      <FlatList
        {...privileges.listProps}
        testID="PRIVILEGES"
        onEndReachedThreshold={1}
        keyExtractor={({ id }) => id}
        contentContainerStyle={[
          paddingBottomLayoutTopHorizontal,
          sharedLayoutStyles.flexGrow,
          sharedLayoutStyles.gap16,
        ]}
        renderItem={({ item }) => <PrivilegesCardItem item={item} />}
        ListEmptyComponent={
          <QueryView
            query={privileges}
            loading={<Empty isLoading containerStyle={fill} />}
            empty={<Empty text={profile.noPrivilege} containerStyle={fill} />}
          />
        }
      />
    </FullScreenBackLayout>
  );
}
