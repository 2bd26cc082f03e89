import { onlineManager, type QueryClient } from '@tanstack/react-query';

/** Removes the queries that no mounted component uses, so that the next screen refetches them. Not while offline. */
export function removeInactiveQueries(client: QueryClient): void {
  if (!onlineManager.isOnline()) return;
  client.removeQueries({
    predicate: (query) =>
      // Disabled observers count, too: they would not be notified of the new query.
      query.getObserversCount() === 0 &&
      query.state.fetchStatus === 'idle' &&
      // Data without a `queryFn` was written by `setQueryData` and cannot be fetched again.
      !!query.options.queryFn,
  });
}

/**
 * Refetches all queries after a screen has failed to render, because wrong data may be the reason. Removes the data of
 * the failed screen, which would fail again with it. Does nothing while offline.
 */
export function refetchStaleQueries(client: QueryClient): void {
  if (!onlineManager.isOnline()) return;
  removeInactiveQueries(client);
  // Several failed sections retry at the same time: the first call starts the requests, the others reuse them.
  void client.invalidateQueries(undefined, { cancelRefetch: false });
}
