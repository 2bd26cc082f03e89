import { type MutationKey, useIsMutating, useMutation } from '@tanstack/react-query';

/**
 * For a task that several buttons start, also one on a screen that was left meanwhile: while it runs, `isRunning`
 * keeps all of them busy. `task` must not reject.
 */
export function useSharedMutation(key: MutationKey, task: () => Promise<void>) {
  const { mutateAsync: run } = useMutation({ mutationKey: key, mutationFn: task });
  return { run, isRunning: useIsMutating({ mutationKey: key }) > 0 };
}
