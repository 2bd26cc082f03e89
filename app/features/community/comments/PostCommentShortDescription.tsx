import { View } from 'react-native';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ActiveText } from '@/ui/text/ActiveText';

import { usePostOnLinkPress } from '../links/usePostOnLinkPress';
import { CommunityUserName } from '../people/CommunityUserName';
import { Age } from '../post/Age';
import { AuthorAvatar } from '../post/AuthorAvatar';
import { RepostUserName } from '../repost/RepostUserName';

const { alignStart, flex, gap4, gap8, mb12, paddingHorizontal, row, rowCenter } = sharedLayoutStyles;

interface PostCommentShortDescriptionProps {
  post: CommunityPostResponse;
  onHashtagPress: (hashtag: string) => void;
}

export function PostCommentShortDescription({
  post: { createdAt, parent, text, user },
  onHashtagPress,
}: PostCommentShortDescriptionProps) {
  const openLink = usePostOnLinkPress(user.role);
  return (
    <View style={[row, alignStart, gap8, paddingHorizontal, mb12]}>
      <AuthorAvatar user={user} />
      <View style={[flex, gap4]}>
        <View style={[rowCenter, gap8]}>
          <CommunityUserName name={user.name} userRole={user.role} fontWeight={700} />
          {parent && <RepostUserName repost={parent} />}
        </View>
        <ActiveText
          text={text ?? ''}
          colorVariant="SecondaryText"
          onLinkPress={openLink}
          onHashtagPress={onHashtagPress}
        />
        <Age since={createdAt} />
      </View>
    </View>
  );
}
