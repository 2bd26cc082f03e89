import {
  type QueryClient,
  type QueryFilters,
  useMutation,
  useMutationState,
  useQueryClient,
} from '@tanstack/react-query';

interface OptimisticMutationOptions<Change> {
  /** Identifies the changed post or comment. */
  mutationKey: readonly string[];
  mutationFn: (change: Change) => Promise<unknown>;
  onError?: (failure: Error) => void;
  /** Queries whose cached data contains the changed post or comment. */
  queries: readonly QueryFilters[];
  /** Writes the confirmed change into the cached data of `queries`. */
  store: (change: Change) => void;
}

/**
 * Optimistic update: the query cache keeps the confirmed state, and `usePendingChange` returns the change to show on
 * top of it. A failed change needs no rollback: it is no longer pending.
 */
export function useOptimisticMutation<Change>({
  mutationKey,
  queries,
  store,
  ...options
}: OptimisticMutationOptions<Change>) {
  const client = useQueryClient();
  return useMutation({
    ...options,
    mutationKey,
    // Sends requests one after the other, so that the last tap decides the final state.
    scope: { id: mutationKey.join() },
    onSuccess: async (_response, change) => {
      // Cancel running fetches: their responses would overwrite the change.
      await Promise.all(queries.map((query) => client.cancelQueries(query)));
      store(change);
    },
    // Not awaited: the request of the next tap waits for this callback.
    onSettled: () => queries.forEach((query) => void client.invalidateQueries(query)),
  });
}

const getPending = (mutationKey: readonly string[]) => ({ mutationKey, status: 'pending' }) as const;

/** The latest unconfirmed change. It contains the whole new state, not a difference. */
export const usePendingChange = <Change>(mutationKey: readonly string[]): Change | undefined =>
  useMutationState({
    filters: getPending(mutationKey),
    select: ({ state }) => state.variables as Change,
  }).at(-1);

/** For event handlers: a second tap can come before the next render. */
export const getPendingChange = <Change>(client: QueryClient, mutationKey: readonly string[]) =>
  client.getMutationCache().findAll(getPending(mutationKey)).at(-1)?.state.variables as Change | undefined;
