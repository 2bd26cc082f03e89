import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { useSend } from '@/ui/kit/requests/useSend';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

/** Sends a request about a job. After a failure, logs `logMessage` and shows a toast. */
export function useJobCommand(request: () => Promise<unknown>, logMessage: string, onSuccess?: () => void) {
  const { errorBoundary } = useLocale().translations;
  const showError = useErrorToast();
  return useSend(request, {
    onSuccess,
    onFailure: (cause) => {
      aLogger.error(new Error(logMessage, { cause }));
      showError(errorBoundary.title);
    },
  });
}
