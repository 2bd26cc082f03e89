/*
 * Lays out a community profile: background, avatar, follower counts, name, "about me" text and,
 * below them, the children of the calling screen. The profile supplies the data, while the tab and
 * the press handlers come from the screen. Links in the text open by the rules for the profile's
 * role, and hashtags lead back to the filtered feed.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { CommunityProfileResponseRoleEnum } from '@/api/community/enumerations';
import type { CommunityUserResponse } from '@/api/community/userRecords';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout, type FullScreenBackLayoutProps } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { TextWithExpand } from '@/ui/text/TextWithExpand';
import { Title } from '@/ui/text/Title';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CommunityProfileTopBar } from './CommunityProfileTopBar';
import { ProfileAvatar } from './ProfileAvatar';
import { usePostOnLinkPress } from '../../links/usePostOnLinkPress';
import { CommunityUserName } from '../../people/CommunityUserName';
import { PeopleListEnum } from '../../PeopleListEnum';
import { useOpenHashtag } from '../../post/useOpenHashtag';

const { Zez } = CommunityProfileResponseRoleEnum;

export interface CommunityProfileContainerProps extends FullScreenBackLayoutProps {
  /**
   * Partial, so a screen can pass what it already knows; missing counts are shown as 0. Without a
   * profile nothing is rendered, not even the top bar or the children.
   */
  profile?: Partial<CommunityUserResponse>;
  /**
   * The viewer's role, not that of the profile. The avatar receives both comparisons with Zez.
   */
  myRole?: CommunityProfileResponseRoleEnum;
  /**
   * Left out, neither count is marked as active.
   */
  activeTab?: PeopleListEnum;
  /**
   * Without a handler the count is still visible but disabled; the same holds for the next one.
   */
  onPressToFollowers?: () => void;
  onPressToFollowing?: () => void;
}

export function CommunityProfileContainer({
  profile,
  myRole,
  activeTab,
  onPressToFollowers,
  onPressToFollowing,
  renderTopBar = <CommunityProfileTopBar />,
  children,
  ...layoutProps
}: CommunityProfileContainerProps) {
  const { community } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const openLink = usePostOnLinkPress(profile?.role);
  const showHashtag = useOpenHashtag();
  // Must stay below the hooks: React needs the same hooks on each render, also on the one where
  // the profile arrives.
  if (!profile) return null;

  // layoutProps come first, so a caller cannot change the theme and safe area settings that
  // follow. The "about me" text scrolls inside its own area of at most 150, so an expanded text
  // does not push the children off the screen.
  return (
    <FullScreenBackLayout
      {...layoutProps}
      useEffectsTheme={false}
      withSafeArea={false}
      renderTopBar={renderTopBar}
    >
      <ResizableImage
        file={profile.backgroundImage}
        contentFit="cover"
        style={[styles.background, altBackground]}
      />
      <ProfileAvatar photo={profile.photo} isZez={profile.role === Zez} isViewerZez={myRole === Zez} />
      <View style={styles.counts}>
        <Count
          label={community.followers}
          amount={profile.amountFollowers}
          isActive={activeTab === PeopleListEnum.Followers}
          testID="PROFILE_FOLLOWERS"
          onPress={onPressToFollowers}
        />
        <Count
          label={community.following}
          amount={profile.amountFollowings}
          isActive={activeTab === PeopleListEnum.Following}
          testID="PROFILE_FOLLOWING"
          onPress={onPressToFollowing}
        />
      </View>
      <CommunityUserName
        name={profile.name}
        userRole={profile.role}
        size={20}
        fontWeight={700}
        textAlign="center"
        isAbsolute
        notShowZezIcon
        containerStyle={styles.name}
      />
      {!!profile.aboutMe && (
        <ScrollView style={styles.about} contentContainerStyle={sharedLayoutStyles.paddingHorizontal}>
          <TextWithExpand
            text={profile.aboutMe}
            maxLines={3}
            textAlign="center"
            onLinkPress={openLink}
            onHashtagPress={showHashtag}
          />
        </ScrollView>
      )}
      <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.mt16]}>{children}</View>
    </FullScreenBackLayout>
  );
}

type CountProps = { label: string; amount?: number; isActive: boolean; testID: string; onPress?: () => void };

/**
 * The bottom border is present in both states and only changes colour, so switching tabs does not
 * shift the layout. An inactive count omits aria-selected instead of reporting false.
 */
function Count({ label, amount, isActive, testID, onPress }: CountProps) {
  const { PrimaryText } = useAppTheme();
  return (
    <StyledTouchableOpacity
      testID={testID}
      aria-selected={isActive || undefined}
      disabled={!onPress}
      style={[styles.count, { borderColor: isActive ? PrimaryText : 'transparent' }]}
      onPress={onPress}
    >
      <Title level={5} fontWeight={700} colorVariant="SecondaryText" accessibilityRole="none">
        {amount ?? 0}
      </Title>
      <Typography size={12} colorVariant="SecondaryText">
        {label}
      </Typography>
    </StyledTouchableOpacity>
  );
}

/**
 * On a screen 390 wide, the counts row leaves 390 - 32 - 116 = 242, so each count gets 121. The
 * row is drawn after the avatar and moved up by 28; "box-none" lets touches in its gap reach what
 * lies beneath, while the counts still react.
 */
const styles = StyleSheet.create({
  background: { height: 240 },
  // The avatar overlaps the middle of this row.
  counts: {
    flexDirection: 'row',
    gap: 116,
    marginTop: -28,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  count: { flex: 1, alignItems: 'center', paddingBottom: 4, borderBottomWidth: 1 },
  // Space for the role badge beside the name.
  name: { alignSelf: 'center', flexShrink: 0, maxWidth: '80%', marginTop: 8 },
  about: { flexGrow: 0, flexShrink: 0, maxHeight: 150, marginTop: 8 },
});
