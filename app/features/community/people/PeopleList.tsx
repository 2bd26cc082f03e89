import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CommunityProfileFollowingResponse as Person } from '@/api/community/userRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { UXTapZone8 } from '@/services/constants/layout';
import type { ReadableQuery } from '@/services/query/useQueryState';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { useRefreshControl } from '@/ui/kit/listStates/useRefreshControl';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { Avatar } from '@/ui/media/images/Avatar';

import { getFollowersBaseQueryKey, getFollowingsBaseQueryKey } from '../memberQueries';
import { ProfileNotice } from '../profile/ProfileNotice';

interface PeopleListProps {
  query: ReadableQuery<{ data: Person[] }>;
  emptyText: string;
  removeText: string;
  isRemovable?: (person: Person) => boolean;
  onRemove: (id: string) => void;
}

export function PeopleList({
  query,
  emptyText,
  removeText,
  isRemovable = () => true,
  onRemove,
}: PeopleListProps) {
  const navigation = useAppNavigation();
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const refresh = useRefreshControl().handleRefresh([
    getFollowersBaseQueryKey(),
    getFollowingsBaseQueryKey(),
  ]);

  const renderPerson = ({ item: person }: { item: Person }) => (
    <CommunityFollowerCard
      name={person.name}
      photo={person.photo}
      onPress={() => navigation.navigate('CommunityProfile', { id: person.id })}
    >
      {isRemovable(person) && (
        <TypographicButton
          variant="secondary"
          accessibilityLabel={`${removeText}: ${person.name}`}
          hitSlop={UXTapZone8}
          style={styles.button}
          onClick={() => onRemove(person.id)}
        >
          <Typography size={12} colorVariant="primary400">
            {removeText}
          </Typography>
        </TypographicButton>
      )}
    </CommunityFollowerCard>
  );

  return (
    <QueryView
      query={query}
      loading={listStateLoader}
      isEmpty={({ data }) => data.length === 0}
      empty={<ProfileNotice title={emptyText} />}
    >
      {({ data: people }) => (
        <FlatList
          data={people}
          renderItem={renderPerson}
          contentContainerStyle={[sharedLayoutStyles.gap12, paddingBottomLayoutTopHorizontal]}
          refreshControl={<CustomRefreshControl onRefresh={refresh} />}
        />
      )}
    </QueryView>
  );
}

type CommunityFollowerCardProps = PropsWithChildren<Pick<Person, 'name' | 'photo'> & { onPress: () => void }>;

function CommunityFollowerCard({ name, photo, onPress, children }: CommunityFollowerCardProps) {
  return (
    <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12]}>
      <StyledTouchableOpacity style={styles.person} onPress={onPress}>
        <Avatar file={photo} size={44} />
        <Typography numberOfLines={2} style={sharedLayoutStyles.flex}>
          {name}
        </Typography>
      </StyledTouchableOpacity>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 8 },
  button: { width: 94, minHeight: 24, paddingVertical: 0, paddingHorizontal: 0 },
});
