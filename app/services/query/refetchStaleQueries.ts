import { onlineManager, type QueryClient } from '@tanstack/react-query';

/** Drops what no screen shows; whichever opens next reads it anew. Without a network there are no better answers. */
export function removeInactiveQueries(client: QueryClient): void {
  if (!onlineManager.isOnline()) return;
  client.removeQueries({
    predicate: (query) =>
      // A switched off observer counts too: it would never hear of the entry's successor.
      query.getObserversCount() === 0 &&
      query.state.fetchStatus === 'idle' &&
      // An entry without a way to read it was written by the app itself.
      !!query.options.queryFn,
  });
}

/**
 * Has everything read again that a screen which could not be drawn may have been drawn from. What only that screen
 * has read is forgotten, or it would meet the same answers. Without a network there are no better ones.
 */
export function refetchStaleQueries(client: QueryClient): void {
  if (!onlineManager.isOnline()) return;
  removeInactiveQueries(client);
  // Several failed parts retry together: the first call starts the requests, the others join them.
  void client.invalidateQueries(undefined, { cancelRefetch: false });
}
