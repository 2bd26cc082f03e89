import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import type { ShopOrderFeedbackCreateDto } from '@/api/shop/orderRecords';
import type { RouteId } from '@/navigation/routeId';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsShopEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { ShopOrdersApi } from '@/services/backend/registry/shop';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { useSend } from '@/ui/kit/requests/useSend';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { getShopOrderByIdQueryKey, getShopOrdersQueryKey } from '../queries/keys';

export function useSendReview(id: RouteId) {
  const { errorBoundary, request } = useLocale().translations;
  const client = useQueryClient();
  const { close } = useSafeNavigation();
  const showError = useErrorToast();
  const [isSent, setIsSent] = useState(false);

  // `exact`: the key of the list is also the prefix of all other orders, which a review does not change.
  const refresh = () =>
    [getShopOrdersQueryKey(), getShopOrderByIdQueryKey(id)].forEach(
      (queryKey) => void client.invalidateQueries({ queryKey, exact: true }),
    );

  const sending = useSend(
    (review: ShopOrderFeedbackCreateDto) => ShopOrdersApi.shopOrderControllerSaveFeedback(String(id), review),
    {
      onSuccess: (_, review) => {
        setIsSent(true);
        void trackAnalyticsEvent(AnalyticsShopEnum.ReviewOrder, { ...review });
        refresh();
        close();
      },
      onFailure: (cause) => {
        aLogger.error(new Error('Error on review shop order', { cause }));
        showError(
          `${errorBoundary.title}\n${getFailureText(cause, getServiceMessage(cause) ?? request.error.text)}`,
        );
        // Without a response, the review may still have been saved.
        refresh();
      },
    },
  );

  return { ...sending, isSent };
}
