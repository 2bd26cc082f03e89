import type { StyleProp, ViewStyle } from 'react-native';

import type { CommunityPostParent } from '@/api/community/postRecords';
import { Typography } from '@/ui/kit/basics/Typography';
import { TextWithExpand } from '@/ui/text/TextWithExpand';

import { usePostOnLinkPress } from '../links/usePostOnLinkPress';

interface PostTextProps {
  post: Pick<CommunityPostParent, 'id' | 'text' | 'user'>;
  /** As a caption: the author's name leads the text. */
  withAuthor?: boolean;
  onHashtagPress?: (hashtag: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A post's words, cut to two lines. Its links are trusted as far as its own author is. */
export function PostText({
  post: { id, text, user },
  withAuthor = false,
  onHashtagPress,
  style,
}: PostTextProps) {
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
