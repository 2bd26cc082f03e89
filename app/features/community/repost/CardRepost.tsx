import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { CommunityPostParent } from '@/api/community/postRecords';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { PostMedia } from '../media/PostMedia';
import { PostText } from '../post/PostText';

interface CardRepostProps {
  post: CommunityPostParent;
  containerStyle?: StyleProp<ViewStyle>;
  onHashtagPress?: (hashtag: string) => void;
}

/** The original post inside a repost. */
export function CardRepost({ post, containerStyle, onHashtagPress }: CardRepostProps) {
  const { repost } = useLocale().translations.community;
  const { commonBGWithShadow } = useThemedStyles();

  return (
    <View testID="CARD_REPOST" style={[styles.card, commonBGWithShadow, containerStyle]}>
      {post.isDeleted ? (
        <Typography size={14} colorVariant="SecondaryText" textAlign="center">
          {repost.deleted}
        </Typography>
      ) : (
        <>
          {!!post.media?.length && <PostMedia isHighlighted postId={post.id} media={post.media} />}
          <PostText withAuthor post={post} onHashtagPress={onHashtagPress} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, padding: 16, borderRadius: 16 } });
