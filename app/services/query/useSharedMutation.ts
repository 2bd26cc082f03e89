import { type MutationKey, useIsMutating, useMutation } from '@tanstack/react-query';

/**
 * For a task that several buttons can start: `isRunning` is true for all of them, even if the screen that has started
 * the task was closed. `task` must not reject.
 */
export function useSharedMutation(key: MutationKey, task: () => Promise<void>) {
  const { mutateAsync: run } = useMutation({ mutationKey: key, mutationFn: task });
  return { run, isRunning: useIsMutating({ mutationKey: key }) > 0 };
}
