/*
 * Shows the text of a post with expanding, links and hashtags. The picked fields are those of a
 * parent post, so a reposted post fits too.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { CommunityPostParent } from '@/api/community/postRecords';
import { Typography } from '@/ui/kit/basics/Typography';
import { TextWithExpand } from '@/ui/text/TextWithExpand';

import { usePostOnLinkPress } from '../links/usePostOnLinkPress';

interface PostTextProps {
  post: Pick<CommunityPostParent, 'id' | 'text' | 'user'>;
  /** Starts the text with the author's name. */
  withAuthor?: boolean;
  onHashtagPress?: (hashtag: string) => void;
  style?: StyleProp<ViewStyle>;
}

export function PostText({
  post: { id, text, user },
  withAuthor = false,
  onHashtagPress,
  style,
}: PostTextProps) {
  // The author's role goes into the link handler; the user may be missing.
  const openLink = usePostOnLinkPress(user?.role);
  return (
    <TextWithExpand
      text={text ?? ''}
      resetStateKey={id}
      containerStyle={style}
      onLinkPress={openLink}
      onHashtagPress={onHashtagPress}
    >
      {withAuthor && <Typography size={14} fontWeight={700}>{`${user?.name ?? ''} `}</Typography>}
    </TextWithExpand>
  );
}
