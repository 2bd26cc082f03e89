import {
  type QueryClient,
  type QueryFilters,
  useMutation,
  useMutationState,
  useQueryClient,
} from '@tanstack/react-query';

interface OptimisticMutationOptions<Change> {
  /** Names the changed post or comment. */
  mutationKey: readonly string[];
  mutationFn: (change: Change) => Promise<unknown>;
  onError?: (failure: Error) => void;
  /** The queries whose data contains what is changed. */
  queries: readonly QueryFilters[];
  /** Writes a confirmed change into their data. */
  store: (change: Change) => void;
}

/**
 * For taps that show at once: the query cache holds what the service has confirmed, and `usePendingChange` returns
 * what is shown on top of it. A failed change disappears by itself.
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
    // One at a time, so that the last tap is also the last request.
    scope: { id: mutationKey.join() },
    onSuccess: async (_response, change) => {
      // The response of a fetch that started earlier would overwrite the change.
      await Promise.all(queries.map((query) => client.cancelQueries(query)));
      store(change);
    },
    // Not awaited: the next tap is sent only after this.
    onSettled: () => queries.forEach((query) => void client.invalidateQueries(query)),
  });
}

const getPending = (mutationKey: readonly string[]) => ({ mutationKey, status: 'pending' }) as const;

/** The newest change that is not confirmed yet. Each one contains the whole new state. */
export const usePendingChange = <Change>(mutationKey: readonly string[]): Change | undefined =>
  useMutationState({
    filters: getPending(mutationKey),
    select: ({ state }) => state.variables as Change,
  }).at(-1);

/** The same for event handlers: a second tap can come before the next render. */
export const getPendingChange = <Change>(client: QueryClient, mutationKey: readonly string[]) =>
  client.getMutationCache().findAll(getPending(mutationKey)).at(-1)?.state.variables as Change | undefined;
