/*
 * Shows a member's photo as a button that opens the profile. The press goes through useOpenMember,
 * so one's own photo leads to one's own profile screen. The name serves as the label for screen
 * readers.
 */
import type { CommunityUserSummary } from '@/api/community/userRecords';
import { UXTapZone8 } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Avatar } from '@/ui/media/images/Avatar';

import { useOpenMember } from './useOpenMember';

export function AuthorAvatar({
  user,
  isHighlighted,
}: {
  user: CommunityUserSummary;
  isHighlighted?: boolean;
}) {
  const openMember = useOpenMember();
  return (
    <StyledTouchableOpacity
      accessibilityLabel={user.name}
      hitSlop={UXTapZone8}
      onPress={() => openMember(user.id)}
    >
      <Avatar file={user.photo} recyclingKey={user.id} isHighlighted={isHighlighted} />
    </StyledTouchableOpacity>
  );
}
