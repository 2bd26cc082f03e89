/*
 * Fills the slide with a colour and puts an optional image and an optional animation over it, in
 * this order. The layers are independent: if one is absent or still loading, those beneath it
 * remain visible. None of them takes touches.
 */
import { StyleSheet, View } from 'react-native';

import type { StoryPageResponse } from '@/api/content/storyRecords';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { screenWidth } from '@/services/constants/layout';
import { calcImageHeight } from '@/services/utils/images';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { AutoSizeFastImage } from '@/ui/media/images/AutoSizeFastImage';
import { DARK_COLORS } from '@/ui/theme/palettes';

import { useStoryAnimationQuery } from './queries';

export function StorySlideBackground({ slide }: { slide: StoryPageResponse }) {
  const { backgroundImageUrl, animationFile, animationWidth, animationHeight } = slide;
  // `||` also replaces an empty string, which `??` would keep.
  const backgroundColor = slide.backgroundColor || DARK_COLORS.secondary200;

  return (
    <View style={[StyleSheet.absoluteFill, pointerEventsStyles.none, { backgroundColor }]}>
      {!!backgroundImageUrl && (
        <AutoSizeFastImage
          source={backgroundImageUrl}
          width={screenWidth}
          defaultHeight={500}
          style={styles.layer}
        />
      )}
      {!!animationFile && !!animationWidth && !!animationHeight && (
        <SlideAnimation
          url={animationFile}
          height={calcImageHeight(screenWidth, animationWidth, animationHeight)}
        />
      )}
    </View>
  );
}

/**
 * A component of its own, so that the query runs only for a slide with a file and two dimensions
 * other than zero. It renders nothing while the file loads or if the request fails.
 */
function SlideAnimation({ url, height }: { url: string; height: number }) {
  const { data } = useStoryAnimationQuery(url);
  return data ? <VectorAnimation source={data} style={[styles.layer, { height }]} /> : null;
}

const styles = StyleSheet.create({ layer: { position: 'absolute', left: 0, bottom: 0, width: screenWidth } });
