/*
 * Feeds the news list into a paginated carousel and opens the details of the pressed item.
 * Pressing is handled by the carousel through `onPressItem`, so `NewsItem` only draws. The list
 * has the same query key as `SmallNewsCarousel` and the refresh of the home screen, so new data
 * from either shows up here too.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import type { PublicationResponse } from '@/api/content/publicationRecords';
import { getHexOpacity } from '@/services/utils/colors';
import { Typography } from '@/ui/kit/basics/Typography';
import { getTileShape } from '@/ui/kit/cards/getTileShape';
import { Carousel } from '@/ui/media/carousel/Carousel';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { COLORS } from '@/ui/theme/palettes';

import { newsFilter, usePublicationsQuery } from '../queries';
import { PreviewImage } from './PreviewImage';
import { PublicationDate } from './PublicationDate';
import { useOpenNews } from './useOpenNews';

/** The latest news as large cards. */
export function NewsCarousel() {
  // Until the first successful load `news` is undefined, and the carousel is given no items.
  const { data: news } = usePublicationsQuery(newsFilter);
  const openNews = useOpenNews();

  return (
    <Carousel
      paginate
      testID="NEWS_CAROUSEL"
      data={news}
      // Render only the visible cards at first, because this is the first screen of the app.
      initialNumToRender={2}
      windowSize={5}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <NewsItem {...item} testID={`NEWS_CAROUSEL.${item.id}`} />}
      onPressItem={({ id }) => openNews(id)}
    />
  );
}

/** Keeps the white texts readable on any picture. */
const gradientColors = [
  getHexOpacity(COLORS.secondary700, 0),
  getHexOpacity(COLORS.secondary700, 75),
  COLORS.secondary700,
  COLORS.secondary700,
] as const;

/**
 * The image is also the container of the texts, so it is rendered even without a file. In that
 * case the logo fills it as an absolute layer, which leaves the gradient's position alone, and
 * comes first so that it lies under the texts.
 */
function NewsItem({ name, previewImage, publishedAt, testID }: PublicationResponse & { testID: string }) {
  return (
    <ResizableImage file={previewImage} contentFit="cover" style={styles.card}>
      {!previewImage && <PreviewImage file={null} style={StyleSheet.absoluteFill} />}
      <LinearGradient colors={gradientColors} style={styles.texts} testID={testID}>
        <Typography size={14} fontWeight={700} colorVariant="white" numberOfLines={3}>
          {name}
        </Typography>
        <PublicationDate date={publishedAt} size={10} color={COLORS.secondary300} />
      </LinearGradient>
    </ResizableImage>
  );
}

/**
 * Without explicit locations, the four gradient colours are spread evenly. In a text block 120
 * points high, the second colour is reached at 40 points, just where the top padding ends, and the
 * solid colour at 80.
 */
const styles = StyleSheet.create({
  card: { ...getTileShape(273), justifyContent: 'flex-end', backgroundColor: COLORS.secondary500 },
  texts: { gap: 4, padding: 16, paddingTop: 40 },
});
