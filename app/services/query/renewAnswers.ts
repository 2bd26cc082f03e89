import { onlineManager, type QueryClient } from '@tanstack/react-query';

/**
 * Has everything read again that a screen which could not be drawn may have been drawn from. What only that screen
 * has read is forgotten, or it would meet the same answers. Without a network there are no better ones.
 */
export function renewAnswers(client: QueryClient): void {
  if (!onlineManager.isOnline()) return;
  client.removeQueries({
    type: 'inactive',
    // An entry without a way to read it was written by the app itself.
    predicate: ({ options, state }) => !!options.queryFn && state.fetchStatus === 'idle',
  });
  void client.invalidateQueries();
}
