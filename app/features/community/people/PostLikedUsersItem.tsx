import { StyleSheet } from 'react-native';

import type { CommunityPostLikeUsersResponse } from '@/api/community/postRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Avatar } from '@/ui/media/images/Avatar';

import { CommunityUserName } from './CommunityUserName';

/** Opens the public profile, also for the user's own row. */
export function PostLikedUsersItem({ userId, name, role, photo }: CommunityPostLikeUsersResponse) {
  const navigation = useAppNavigation();
  return (
    <StyledTouchableOpacity
      testID="MEMBER_ROW"
      style={styles.row}
      onPress={() => navigation.navigate('CommunityProfile', { id: userId })}
    >
      <Avatar file={photo} recyclingKey={userId} size={48} />
      <CommunityUserName name={name} userRole={role} fontWeight={700} />
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 20 },
});
