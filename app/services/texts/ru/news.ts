/*
 * The Russian title of the news.
 */
import type { news as english } from '../en/news';
import type { TextsLike } from '../shape';

export const news: TextsLike<typeof english> = {
  news: 'Новости',
};
