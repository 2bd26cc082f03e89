import { StyleSheet } from 'react-native';

import { useContestsVictoriesInfiniteQuery } from '@/features/news/contestQueries';
import { navigateTo } from '@/navigation/navigationRef';
import { useAuth } from '@/services/auth/useAuth';
import { UXTapZone8 } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Avatar } from '@/ui/media/images/Avatar';
import { IconEnum } from '@/ui/theme/icons';

import { useProfileQuery } from './queries';

/** Has a star if the user has won a contest recently. */
export function TopBarAvatar({ isCommunity }: { isCommunity: boolean }) {
  const { translations } = useLocale();
  const { isAuth } = useAuth();
  const { data: profile } = useProfileQuery({ enabled: !!isAuth });
  const { data: victories } = useContestsVictoriesInfiniteQuery();
  const isWinner = !!victories?.pages[0]?.data?.length;

  const openProfile = () => {
    if (isCommunity) navigateTo('CommunityMyProfile');
    else navigateTo('Tabs', { screen: 'Profile' });
  };

  return (
    <StyledTouchableOpacity
      hitSlop={UXTapZone8}
      accessibilityLabel={translations.profile.profile}
      style={styles.avatar}
      testID="AVATAR_BUTTON"
      onPress={openProfile}
    >
      <Avatar file={profile?.photo} size={32} />
      {isWinner && (
        <Typography icon={IconEnum.Star} size={16} colorVariant="primary400" style={styles.star} />
      )}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  avatar: { marginRight: 16 },
  star: { position: 'absolute', right: -10, bottom: -6 },
});
