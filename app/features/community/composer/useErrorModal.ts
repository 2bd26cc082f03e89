import { useLocale } from '@/services/locale/useLocale';
import type { ShowActionModal } from '@/ui/kit/actionModal/actionModalTypes';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

/** Tells a failure in a dialog; without a title, that the sending has failed. A modal screen gives its own `showModal`. */
export function useErrorModal(showModal?: ShowActionModal) {
  const { about, common } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  return (title: string = about.errorRequest, text?: string): void =>
    void (showModal ?? showActionModal)({ variant: 'error', title, text, buttonText: common.close });
}
