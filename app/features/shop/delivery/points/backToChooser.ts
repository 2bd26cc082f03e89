import { useAppNavigation } from '@/navigation/useAppNavigation';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

const KEY = GeneralStorageKeysEnum.SHOP_TARGET_SHOULD_OPEN_MAP;

/** Whether a point's details have asked the chooser beneath them for its map. It is said once. */
export function takeMapRequest(): boolean {
  const isAsked = !!storage.general.getBoolean(KEY);
  if (isAsked) storage.general.delete(KEY);
  return isAsked;
}

/** Leads from a point's details back to the choice of all points. */
export function useBackToChooser() {
  const navigation = useAppNavigation();
  return ({ toMap = false } = {}) => {
    // A second press would close the chooser too.
    if (!navigation.isFocused()) return;
    if (toMap) storage.general.set(KEY, true);
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('ShopOrderTargetConfig');
  };
}
