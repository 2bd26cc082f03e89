import { FileControllerCreatePathEnum } from '@/api/files/FileControllerCreatePathEnum';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { LocalFile } from '@/platform/files/types';
import { AnalyticsShopEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { ShopOrdersApi } from '@/services/backend/registry/shop';
import { useSend } from '@/ui/kit/requests/useSend';
import { useCreateFileMutation } from '@/ui/media/uploads/useCreateFileMutation';

import { getShopOrdersQueryKey } from '../queries/keys';
import { changeOrderOnce } from '../queries/orderQueries';
import type { ShopRouteParams } from '../routeParams';
import { ShopOrderStatusEnum } from '../shopEnums';

const { SentRequest } = ShopOrderStatusEnum;

export interface ApplicationValues {
  reason: string;
  comment: string;
  /** Only for returns. */
  files: LocalFile[];
}

/** Sends a request to cancel or return an order, then opens the order. */
export function useSendApplication({ id, type }: ShopRouteParams['ShopOrderReturnCancel']) {
  const { returnTo } = useSafeNavigation();
  const { mutateAsync: createFile } = useCreateFileMutation();

  const uploadFiles = (files: readonly LocalFile[]) =>
    Promise.all(
      files.map((file) => createFile({ file, type: FileControllerCreatePathEnum.ShopOrderRefund })),
    );

  const handleSendApplication = async ({ comment, reason, files }: ApplicationValues) => {
    if (type === 'cancel') {
      void trackAnalyticsEvent(AnalyticsShopEnum.CancelOrder, { comment, reason });
      return changeOrderOnce(id, SentRequest, () =>
        ShopOrdersApi.shopOrderControllerCancelOrder(String(id), { comment, reason }),
      );
    }
    void trackAnalyticsEvent(AnalyticsShopEnum.ReturnOrder, { comment, reason });
    const images = (await uploadFiles(files)).map((file) => file.id);
    return changeOrderOnce(id, SentRequest, () =>
      ShopOrdersApi.shopOrderControllerRefundOrder(String(id), { comment, reason, images }),
    );
  };

  return useSend(handleSendApplication, {
    refreshes: [getShopOrdersQueryKey()],
    onSuccess: () => returnTo('ShopOrderDetails', { id }),
  });
}
