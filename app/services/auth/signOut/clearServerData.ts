import type { QueryClient } from '@tanstack/react-query';

/**
 * Drops everything fetched for the user who is leaving. Screens that stay open underneath lose their
 * data at once and fetch anew once they have been drawn with the new session.
 */
export function clearServerData(client: QueryClient): void {
  client.getMutationCache().clear();
  const cache = client.getQueryCache();
  cache.getAll().forEach((query) => {
    // Removing alone would leave a screen that shows the query with its last data.
    query.reset();
    if (query.getObserversCount() === 0) cache.remove(query);
  });
  setTimeout(() => void client.refetchQueries({ type: 'active' }), 0);
}
