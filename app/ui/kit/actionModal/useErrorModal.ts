import { useLocale } from '@/services/locale/useLocale';

import type { ShowActionModal } from './actionModalTypes';
import { useActionCallback } from './useActionCallback';

/**
 * Shows an error in a dialog; the default title says that sending has failed. Modal screens pass their own
 * `showModal`.
 */
export function useErrorModal(showModal?: ShowActionModal) {
  const { about, common } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  return (title?: string | null, text?: string | null): void =>
    void (showModal ?? showActionModal)({
      variant: 'error',
      title: title || about.errorRequest,
      text: text ?? undefined,
      buttonText: common.close,
    });
}
