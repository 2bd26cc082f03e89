import { navigateTo } from '@/navigation/navigationRef';
import type { TabRouteName } from '@/navigation/routeParams';
import { useNavigationPersistence } from '@/navigation/useNavigationPersistence';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { queueDialog } from '@/ui/kit/actionModal/queueDialog';

/**
 * Returns a function that shows guests how to sign in to their account. With `tab`, the user returns to that tab after
 * the sign-in, and the dialog is not shown there again.
 */
export function useProfileAuthModal(): (tab?: TabRouteName) => void {
  const { saveNavigationState } = useNavigationPersistence();

  return (tab) => {
    const { common, profile } = localizedStrings;
    const signIn = async () => {
      if (tab) {
        storage.general.set(GeneralStorageKeysEnum.PROFILE_AUTH_MODAL_ACCEPTED, true);
        await saveNavigationState({ mixingRoutes: [{ name: tab }] });
      }
      navigateTo('LoginByDealer');
    };
    void queueDialog({
      ...profile.authModal,
      isIconDisabled: true,
      cancelText: common.close,
      onClose: () => void signIn(),
    });
  };
}
