import { useAppNavigation } from '@/navigation/useAppNavigation';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

const KEY = GeneralStorageKeysEnum.SHOP_TARGET_SHOULD_OPEN_MAP;

/** Whether the details screen has requested the map tab of the screen below. Reading it clears the request. */
export function readMapRequest(): boolean {
  const isRequested = !!storage.general.getBoolean(KEY);
  if (isRequested) storage.general.delete(KEY);
  return isRequested;
}

export function useReturnToPoints() {
  const navigation = useAppNavigation();
  return ({ toMap = false } = {}) => {
    // A double tap would close the screen below too.
    if (!navigation.isFocused()) return;
    if (toMap) storage.general.set(KEY, true);
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('ShopOrderTargetConfig');
  };
}
