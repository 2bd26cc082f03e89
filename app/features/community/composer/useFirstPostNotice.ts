import { useLocale } from '@/services/locale/useLocale';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import type { ShowActionModal } from '@/ui/kit/actionModal/actionModalTypes';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

/**
 * To be called after every publication: the first one since the sign-in is answered with a note on bonuses.
 * `goOn` runs at once, or by that note's button. A modal screen gives its own `showModal`.
 */
export function useFirstPostNotice(showModal?: ShowActionModal): (goOn?: () => void) => void {
  const { common, community } = useLocale().translations;
  const { showActionModal } = useActionCallback();

  return (goOn) => {
    if (storage.general.getBoolean(GeneralStorageKeysEnum.IS_FIRST_POST_CREATED)) return goOn?.();
    storage.general.set(GeneralStorageKeysEnum.IS_FIRST_POST_CREATED, true);
    void (showModal ?? showActionModal)({
      ...community.onFirstPublishModal,
      buttonText: common.great,
      onClose: goOn,
    });
  };
}
