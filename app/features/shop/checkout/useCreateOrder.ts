import { useRoute } from '@react-navigation/native';
import { type QueryClient, useQueryClient } from '@tanstack/react-query';

import type { ShopCartCheckResponse, ShopCartProductResponse } from '@/api/shop/cartRecords';
import { ShopOrderCreateResponseTypeEnum } from '@/api/shop/enumerations';
import type { ShopOrderCreateDto } from '@/api/shop/orderRecords';
import { getBonusesAmountQueryKey } from '@/features/profile/bonuses/queries';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useWayBack } from '@/navigation/useWayBack';
import { AnalyticsShopEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { watchVisitor } from '@/services/auth/tokens/watchSession';
import { ShopOrdersApi } from '@/services/backend/registry/shop';
import { isHttpClientError } from '@/services/errors/errorMessages';
import { isUnanswered } from '@/services/errors/isUnanswered';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { readRecord } from '@/services/query/answers';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useSend } from '@/ui/kit/requests/useSend';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { withoutPersonalFields } from './orderRequest';
import { useCart } from '../cart/useCart';
import { getEcomCartItemDto, getEcomScreen } from '../ecommerce/ecomRecords';
import { trackEcomCreateOrder } from '../ecommerce/ecomTracking';
import { convertShopCartCheckToRecord } from '../queries/cartQueries';
import { getCartCheckQueryKey, getShopCartQueryKey, getShopOrdersQueryKey } from '../queries/keys';

const { BonusError, CartError, Success } = ShopOrderCreateResponseTypeEnum;
const ODD_ANSWER_TOAST_TIMEOUT = 5000;

/** Nothing once somebody has signed in or out: the cart to empty would be another's. */
async function createOrder(client: QueryClient, body: ShopOrderCreateDto) {
  const isSameBuyer = watchVisitor();
  try {
    const answer = readRecord(await ShopOrdersApi.shopOrderControllerCreate(body));
    return isSameBuyer() ? answer : undefined;
  } finally {
    // Also a request without an answer may have made the order. The payment does not wait for the list.
    void client.invalidateQueries({ queryKey: getShopOrdersQueryKey() });
  }
}

/** Places the order once, and leads to its payment or to what stands in its way. */
export function useCreateOrder(lines: readonly ShopCartProductResponse[] = []) {
  const { connection, errorBoundary, request, shop } = useLocale().translations;
  const client = useQueryClient();
  const navigation = useAppNavigation();
  const route = useRoute();
  const { returnTo, whenOnTop } = useWayBack();
  const showFailure = useErrorModal();
  const dispatch = useToastsDispatch();
  const { cartId, clear } = useCart();

  const showFindings = (findings: readonly ShopCartCheckResponse[]) => {
    client.setQueryData(getCartCheckQueryKey(cartId), convertShopCartCheckToRecord(findings));
    // The lines alone: the service tells a changed price once, so a new check would wipe the findings.
    void client.invalidateQueries({ queryKey: getShopCartQueryKey(cartId), exact: true });
    returnTo('ShopCart');
  };

  const leadToPayment = (body: ShopOrderCreateDto, url: string, orderId: string) => {
    const referrer = { screen: getEcomScreen(route) };
    const order = { orderId, products: lines.map((line) => getEcomCartItemDto(line, line.count, referrer)) };
    trackEcomCreateOrder(order);
    void trackAnalyticsEvent(AnalyticsShopEnum.CreateOrder, withoutPersonalFields(body));
    whenOnTop(() => navigation.replace('ShopPaymentView', { url, tracking: { order } }));
    // The order stands, whatever becomes of this.
    clear().catch((failure: unknown) => void aLogger.debugError(failure));
  };

  return useSend((body: ShopOrderCreateDto) => createOrder(client, body), {
    onSuccess: (answer, body) => {
      if (!answer) return;
      const { type, errors, id, value } = answer;
      if (errors?.length || type === CartError) {
        showFindings(errors ?? []);
      } else if (type === BonusError) {
        void client.invalidateQueries({ queryKey: getBonusesAmountQueryKey() });
        showFailure(shop.createOrder.notEnoughBonusesTitle, shop.createOrder.notEnoughBonusesText);
      } else if (type === Success && value) {
        leadToPayment(body, value, String(id ?? 'unknown'));
      } else {
        dispatch({
          actionType: 'distinct-message-push',
          type: ToastType.Error,
          message: errorBoundary.title,
          isAutoDismissible: true,
          autoDismissTimeout: ODD_ANSWER_TOAST_TIMEOUT,
        });
      }
    },
    onFailure: (cause, body) => {
      aLogger.error(
        new Error('Error on shop order creation', { cause }),
        undefined,
        withoutPersonalFields(body),
      );
      const words = isHttpClientError(cause) && cause.response?.data;
      const reason = isUnanswered(cause) ? connection.notConnection : request.error.text;
      showFailure(request.error.title, words ? JSON.stringify(words) : reason);
    },
  });
}
