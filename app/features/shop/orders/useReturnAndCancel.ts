import type { RouteId } from '@/navigation/routeId';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { confirmDeletion } from '@/ui/kit/overlays/confirmDeletion';
import { useSend } from '@/ui/kit/requests/useSend';

import { getShopOrdersQueryKey } from '../queries/keys';
import { autoCancelOrder } from '../queries/orderQueries';
import { isReturnCancelStatus } from '../returnAndCancel';
import { ShopOrderStatusEnum } from '../shopEnums';

/** Cancels an unpaid order after a confirmation. For any other order, opens the request form. */
export function useReturnAndCancel(id: RouteId, status: string) {
  const { cancelOrder, returnAndCancel } = useLocale().translations.shop;
  const navigation = useAppNavigation();
  const { send, isSending } = useSend(autoCancelOrder, { refreshes: [getShopOrdersQueryKey()] });
  const action = isReturnCancelStatus(status);

  const handlePressReturnAndCancel = async () => {
    if (!action) return;
    if (status !== ShopOrderStatusEnum.Pending) {
      navigation.navigate('ShopOrderReturnCancel', { id, type: action });
    } else if (await confirmDeletion(returnAndCancel.titleCancel, cancelOrder.text)) {
      await send(id);
    }
  };

  return { action, isCancelling: isSending, handlePressReturnAndCancel };
}
