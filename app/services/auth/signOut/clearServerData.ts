import type { QueryClient } from '@tanstack/react-query';

/**
 * Clears the query cache when the user changes. Screens that stay mounted lose their data at once and refetch after
 * they have re-rendered with the new session.
 */
export function clearServerData(client: QueryClient): void {
  client.getMutationCache().clear();
  const cache = client.getQueryCache();
  cache.getAll().forEach((query) => {
    // `remove` alone would leave the last data on mounted screens.
    query.reset();
    if (query.getObserversCount() === 0) cache.remove(query);
  });
  setTimeout(() => void client.refetchQueries({ type: 'active' }), 0);
}
