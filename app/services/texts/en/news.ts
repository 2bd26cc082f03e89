/**
 * Keeps the single news label in its own group.
 */
export const news = {
  news: 'News',
};
