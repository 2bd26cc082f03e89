import { useLocale } from '@/services/locale/useLocale';

import type { ShowActionModal } from './actionModalTypes';
import { useActionCallback } from './useActionCallback';

/** Tells a failure in a dialog; without a title, that the sending has failed. A modal screen gives its own `showModal`. */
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
