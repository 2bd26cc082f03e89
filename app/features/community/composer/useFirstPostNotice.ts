import { useLocale } from '@/services/locale/useLocale';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import type { ShowActionModal } from '@/ui/kit/actionModal/actionModalTypes';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

/**
 * Call the returned function after each publication. After the first one since sign-in it shows a dialog about
 * bonuses and calls `onContinue` when the user closes it; later it calls `onContinue` at once. Modal screens must
 * pass their own `showModal`.
 */
export function useFirstPostNotice(showModal?: ShowActionModal): (onContinue?: () => void) => void {
  const { common, community } = useLocale().translations;
  const { showActionModal } = useActionCallback();

  return (onContinue) => {
    if (storage.general.getBoolean(GeneralStorageKeysEnum.IS_FIRST_POST_CREATED)) return onContinue?.();
    storage.general.set(GeneralStorageKeysEnum.IS_FIRST_POST_CREATED, true);
    void (showModal ?? showActionModal)({
      ...community.onFirstPublishModal,
      buttonText: common.great,
      onClose: onContinue,
    });
  };
}
