import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CommunityPostTagResponse } from '@/api/community/CommunityPostTagsV3Api';
import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import { StoriesCarousel } from '@/features/news/stories/StoriesCarousel';
import { storiesCarouselStyles } from '@/features/news/stories/storiesCarouselStyles';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { useMyCommunityProfileQuery } from '../profileQueries';
import { useAsMember } from '../useAsMember';
import { Badges } from './Badges';
import { type FeedFilter, LIKED_CHIP } from './feedFilter';

interface CommunityFeedHeaderProps {
  filter: FeedFilter;
  tags?: readonly CommunityPostTagResponse[];
  onTagPress: (value: string, wasActive: boolean) => void;
}

export const CommunityFeedHeader = memo(function CommunityFeedHeader({
  filter: { hashtag, isLiked, tagIds },
  tags = [],
  onTagPress,
}: CommunityFeedHeaderProps) {
  const { arvel, community } = useLocale().translations;
  const navigation = useAppNavigation();
  const { isAuth } = useAuth();
  const asMember = useAsMember();
  const hasAcceptedRules = useMyCommunityProfileQuery().data?.agreeWithPolicy;

  const hashtags = hashtag ? [hashtag] : [];
  const options = [
    ...hashtags.map((name) => ({ id: name, name })),
    ...(isAuth ? [{ id: LIKED_CHIP, name: community.liked }] : []),
    ...tags,
  ];
  const createPost = () =>
    hasAcceptedRules ? navigation.navigate('CreatePost') : navigation.navigate('PostRules');

  return (
    <View testID="FEED_HEADER">
      <Badges
        labelField="name"
        valueField="id"
        options={options}
        activeItems={[...hashtags, ...tagIds, ...(isLiked ? [LIKED_CHIP] : [])]}
        onPress={onTagPress}
      />
      <StoriesCarousel
        storiesPosition={StoriesResponsePositionEnum.CommunityFeedHeader}
        containerStyle={storiesCarouselStyles.mt16}
      />
      <View style={[sharedLayoutStyles.rowCenter, styles.entries]}>
        <ButtonWithIcon
          simpleLeftIcon
          leftIcon={IconEnum.EditSquare}
          text={community.createPost}
          rightIcon={null}
          style={sharedLayoutStyles.flex}
          onPress={asMember(createPost)}
        />
        <IconButton
          testID="COMMUNITY.SEARCH_BUTTON"
          accessibilityLabel={arvel.search}
          icon={IconEnum.Search}
          iconSize={24}
          styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
          onPress={() => navigation.navigate('CommunitySearch')}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  entries: { gap: 12, marginTop: 16, marginBottom: 8, marginHorizontal: layoutPadding },
});
