/*
 * Writes the sentence about who liked a post as one text with pressable parts. Names go through
 * useOpenMember, and presses elsewhere lead to the full list.
 */
import { Fragment } from 'react';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { noBreakSpace } from '@/services/constants/characters';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { PressableRun } from '@/ui/text/PressableRun';
import { textSharedStyles } from '@/ui/theme/sharedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useOpenMember } from './useOpenMember';

/**
 * Used both for cutting the list and for deciding whether the tail with the remaining number
 * appears.
 */
const NAMED_LIKERS = 2;

/** "Like Anna, Boris and more 3": a name opens the profile, other words the list of all likes. */
export function PostLikers({ post }: { post: CommunityPostResponse }) {
  const { community, formatString } = useLocale().translations;
  const { PrimaryText } = useThemedStyles();
  const navigation = useAppNavigation();
  const openMember = useOpenMember();
  // Needs likeUsers to be present; FeedPost renders this component only for a non-empty list. With
  // 5 likes and two names, the tail counts 5 - 2 = 3; with exactly 2 likes it is left out.
  const named = post.likeUsers.slice(0, NAMED_LIKERS);
  // No-break space, so that the number does not wrap alone.
  const more = formatString(community.feedLikedUsers.more, post.amountLikes - named.length).replace(
    / (?=\d)/,
    noBreakSpace,
  );
  // Shared by the first word and the surrounding text, so commas and the tail react too.
  const openAll = () => navigation.push('PostLikedUsers', { id: post.id });

  return (
    <Typography suppressHighlighting size={14} onPress={openAll}>
      <PressableRun style={PrimaryText} onPress={openAll}>
        {community.feedLikedUsers.like}
      </PressableRun>
      {named.map(({ name, userId }, index) => (
        <Fragment key={index}>
          {index > 0 && ', '}
          <PressableRun style={[PrimaryText, textSharedStyles[700]]} onPress={() => openMember(userId)}>
            {name}
          </PressableRun>
        </Fragment>
      ))}
      {post.amountLikes > NAMED_LIKERS && more}
    </Typography>
  );
}
