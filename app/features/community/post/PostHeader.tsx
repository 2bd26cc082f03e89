/*
 * Draws the top row of a post: avatar, author, age and the button for the options. For a repost,
 * the name from the parent post follows the author's on the same line. Highlighting turns the row
 * into a coloured banner, and the flag is also handed to the avatar and the names so that they can
 * adapt.
 */
import { StyleSheet, View } from 'react-native';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { layoutPadding, UXTapZone } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { Age } from './Age';
import { AuthorAvatar } from './AuthorAvatar';
import { useOpenPostOptionsModal } from '../options/useOpenPostOptionsModal';
import { CommunityUserName } from '../people/CommunityUserName';
import { RepostUserName } from '../repost/RepostUserName';

interface PostHeaderProps {
  post: CommunityPostResponse;
  /**
   * Undefined until the profile query has data. It is handed on to the options modal together with
   * the post.
   */
  myProfileId?: string;
  isHighlighted: boolean;
  /**
   * Only passed on to the options modal; it does not change the look of the header.
   */
  isDetail: boolean;
}

export function PostHeader({ post, myProfileId, isHighlighted, isDetail }: PostHeaderProps) {
  const { primary400BG } = useThemedStyles();
  const openOptions = useOpenPostOptionsModal(post, myProfileId, isDetail);
  const { createdAt, parent, user } = post;
  // On the banner both colours become white, as the usual text colours are meant for the plain
  // background. The main colour goes to the name and the options icon, the side colour to the
  // repost name and the age.
  const mainColor = isHighlighted ? 'white' : 'PrimaryText';
  const sideColor = isHighlighted ? 'white' : 'SecondaryText';

  // The middle column flexes, which keeps the options button at the far edge. The handler of that
  // button discards the promise with void, so the press does not wait for the modal.
  return (
    <View
      style={[sharedLayoutStyles.rowCenter, styles.header, isHighlighted && [styles.banner, primary400BG]]}
    >
      <AuthorAvatar user={user} isHighlighted={isHighlighted} />
      <View style={sharedLayoutStyles.flex}>
        <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
          <CommunityUserName
            name={user.name}
            userRole={user.role}
            fontWeight={600}
            numberOfLines={1}
            colorVariant={mainColor}
            isHighlighted={isHighlighted}
          />
          {parent && (
            <RepostUserName
              repost={parent}
              colorVariant={sideColor}
              iconColorVariant={sideColor}
              isHighlighted={isHighlighted}
            />
          )}
        </View>
        <Age since={createdAt} colorVariant={sideColor} />
      </View>
      <StyledTouchableOpacity
        testID="COMMUNITY.MORE_BUTTON"
        accessibilityLabel={localizedStrings.screenReader.postOptions}
        hitSlop={UXTapZone}
        onPress={() => void openOptions()}
      >
        <Typography icon={IconEnum.More} size={24} colorVariant={mainColor} />
      </StyledTouchableOpacity>
    </View>
  );
}

/**
 * The banner rounds its own top corners with the same 16 as the highlighted card in FeedPost.
 */
const styles = StyleSheet.create({
  header: { gap: 8, paddingHorizontal: layoutPadding },
  banner: { paddingVertical: 12, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
