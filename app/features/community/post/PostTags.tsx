/*
 * Lists a post's tags and then its hashtags on one comma-separated line. Only hashtags can be
 * pressed, and only if a handler is given.
 */
import { Fragment } from 'react';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { PressableRun } from '@/ui/text/PressableRun';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface PostTagsProps {
  size?: TypographyProps['size'];
  colorVariant?: TextColorName;
  post: Pick<CommunityPostResponse, 'tags' | 'hashtags'>;
  onHashtagPress?: (hashtag: string) => void;
}

export function PostTags({
  post: { tags, hashtags },
  size = 14,
  colorVariant = 'SecondaryText',
  onHashtagPress,
}: PostTagsProps) {
  const color = useThemedStyles()[colorVariant];
  // Tag names get their "#" here, while hashtags are printed as they come. The tag "news" with
  // "#spring" and "#sale" gives "#news, #spring, #sale".
  const picked = (tags ?? []).map(({ name }) => `#${name}`).join(', ');
  if (!picked && !hashtags?.length) return null;

  // The first hashtag gets a comma only when tags stand before it.
  return (
    <Typography size={size} colorVariant={colorVariant}>
      {picked}
      {hashtags?.map((hashtag, index) => (
        <Fragment key={index}>
          {(index > 0 || !!picked) && ', '}
          {onHashtagPress ? (
            <PressableRun style={color} onPress={() => onHashtagPress(hashtag)}>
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
