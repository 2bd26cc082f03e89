import { Fragment } from 'react';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { Typography } from '@/ui/kit/basics/Typography';
import { PressableRun } from '@/ui/text/PressableRun';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface PostTagsProps {
  post: Pick<CommunityPostResponse, 'tags' | 'hashtags'>;
  onHashtagPress?: (hashtag: string) => void;
}

/** The tags that the author has picked, then the hashtags of the text, which can be pressed. */
export function PostTags({ post: { tags, hashtags }, onHashtagPress }: PostTagsProps) {
  const { SecondaryText } = useThemedStyles();
  const picked = (tags ?? []).map(({ name }) => `#${name}`).join(', ');
  if (!picked && !hashtags?.length) return null;

  return (
    <Typography size={14} colorVariant="SecondaryText">
      {picked}
      {hashtags?.map((hashtag, index) => (
        <Fragment key={index}>
          {(index > 0 || !!picked) && ', '}
          {onHashtagPress ? (
            <PressableRun style={SecondaryText} onPress={() => onHashtagPress(hashtag)}>
              {hashtag}
            </PressableRun>
          ) : (
            hashtag
          )}
        </Fragment>
      ))}
    </Typography>
  );
}
