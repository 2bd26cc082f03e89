import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Empty } from '@/ui/kit/listStates/Empty';
import { Carousel } from '@/ui/media/carousel/Carousel';

import { useContestsInfiniteQuery } from '../contestQueries';
import { CONTEST_CARD_HEIGHT, HomeContestListItem } from './HomeContestListItem';

/** The animation player is a large module, so load it after the news, and only if the response is slow. */
const ANIMATION_DELAY_MS = 600;

export function HomeContestSection({ style }: { style?: StyleProp<ViewStyle> }) {
  const { data, isLoading } = useContestsInfiniteQuery();

  if (isLoading) return <Loading style={style} />;
  return (
    <Carousel
      testID="CONTESTS"
      style={style}
      data={data?.pages[0]?.data}
      initialNumToRender={2}
      windowSize={5}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <HomeContestListItem item={item} />}
    />
  );
}

function Loading({ style }: { style?: StyleProp<ViewStyle> }) {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), ANIMATION_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return <View style={[styles.loading, style]}>{isSlow && <Empty isLoading />}</View>;
}

// The height of the cards, so that the page does not jump when they appear.
const styles = StyleSheet.create({ loading: { height: CONTEST_CARD_HEIGHT, justifyContent: 'center' } });
