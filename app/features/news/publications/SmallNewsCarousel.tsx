import { Carousel } from '@/ui/media/carousel/Carousel';

import { newsFilter, usePublicationsQuery } from '../queries';
import { NEWS_CARD_WIDTH, NewsCard } from './NewsCard';
import { useOpenNews } from './useOpenNews';

/** The latest news as small cards, with the full width of the screen. */
export function SmallNewsCarousel() {
  const { data: news } = usePublicationsQuery(newsFilter);
  const openNews = useOpenNews();

  return (
    <Carousel
      data={news}
      cardWidth={NEWS_CARD_WIDTH}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <NewsCard {...item} onClick={() => openNews(item.id)} />}
    />
  );
}
