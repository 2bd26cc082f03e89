/*
 * Shows the story covers of one position as a horizontal strip that snaps to the cards. The query
 * returns the stories grouped by position, and the strip picks its own group. During loading,
 * undefined entries take the place of the stories and appear as skeletons.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import type { StoriesResponse } from '@/api/content/storyRecords';
import { layoutPadding } from '@/services/constants/layout';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { getStripSnapping } from '@/ui/media/carousel/cardSnapping';

import { useStoriesQuery } from '../storyQueries';
import { STORY_COVER_WIDTH, StoriesCarouselItem } from './StoriesCarouselItem';
import { storiesCarouselStyles } from './storiesCarouselStyles';

const GAP = 8;
/**
 * The distance between the left edges of two neighbouring covers: 108 + 8 = 116. The snapping and
 * `getItemLayout` rely on it, so `GAP` must also remain the gap in the styles.
 */
const STEP = STORY_COVER_WIDTH + GAP;

const placeholders = Array.from<StoriesResponse | undefined>({ length: 4 });
const snapping = getStripSnapping(STEP);

/**
 * Saves the list from measuring its items. The cover with index 2 starts at 2 * 116 = 232 plus the
 * side padding.
 */
const getItemLayout = (_: unknown, index: number) => ({
  length: STORY_COVER_WIDTH,
  offset: index * STEP + layoutPadding,
  index,
});

interface StoriesCarouselProps {
  storiesPosition?: StoriesResponsePositionEnum;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The covers of the stories at one position. Null if there are none. */
export function StoriesCarousel({
  storiesPosition,
  containerStyle = storiesCarouselStyles.basic,
}: StoriesCarouselProps) {
  // The hook has to run before the early returns. Without a position it is disabled, since its
  // result would not be used.
  const { data, isLoading } = useStoriesQuery({ enabled: !!storiesPosition });
  if (!storiesPosition) return null;
  const covers = isLoading ? placeholders : data?.[storiesPosition];
  if (!covers?.length) return null;

  // The placeholders have no id, so their index serves as the key.
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      {...snapping.listProps}
      testID={`STORIES.${storiesPosition}`}
      style={[snapping.listProps.style, containerStyle]}
      contentContainerStyle={styles.content}
      data={covers}
      getItemLayout={getItemLayout}
      keyExtractor={(story, index) => story?.id || String(index)}
      renderItem={({ item }) => (
        <View style={snapping.cardStyle}>
          <StoriesCarouselItem item={item} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: GAP, paddingHorizontal: layoutPadding } });
