import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

/** Says that a message was not taken; the form stays as it is filled. */
export function useFailureDialog() {
  const { about, common } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  return (title?: string | null, text?: string | null) =>
    void showActionModal({
      variant: 'error',
      title: title || about.errorRequest,
      text: text ?? undefined,
      buttonText: common.close,
    });
}
