import { extractErrorMessage, getErrorBody } from '@/services/errors/errorMessages';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

/** The backend's own words about a refused request, if it has any. */
export const getRefusalText = (failure: unknown): string | undefined =>
  getErrorBody(failure)?.message ? extractErrorMessage(failure) : undefined;

/** Tells a failure in the app's dialog; without a title, that the sending has failed. */
export function useErrorModal() {
  const { about, common } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  return (title: string = about.errorRequest, text?: string): void =>
    void showActionModal({ variant: 'error', title, text, buttonText: common.close });
}
