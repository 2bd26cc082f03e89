import { useIsMutating, type UseQueryResult } from '@tanstack/react-query';

import { useQueryState } from '@/services/query/useQueryState';

import { validateDraft } from './orderRequest';
import { describeLines } from './orderSums';
import { useCart } from '../cart/useCart';
import { getCalculationBody } from '../draft/getCalculationBody';
import type { ShopOrderInfo } from '../draft/shopOrderInfo';
import { CART_EDIT_KEY, useShopCartQuery } from '../queries/cartQueries';
import { useShopOrderCalculateDelivery } from '../queries/deliveryQueries';

/** Stale data counts as missing, so that nobody pays an outdated price. */
const withoutStaleData = <Data>(query: UseQueryResult<Data>, isChanging = false) => ({
  ...query,
  data: query.isSuccess && query.fetchStatus === 'idle' && !isChanging ? query.data : undefined,
});

/** The cart and its delivery cost. Both are up to date only while `state` is "ready". */
export function usePricedCart(info: ShopOrderInfo) {
  const { cartId } = useCart();
  const cart = useShopCartQuery(cartId);
  // Optimistic updates: the lines already contain edits that the service has not confirmed.
  const isEditing = useIsMutating({ mutationKey: CART_EDIT_KEY }) > 0;
  const lines = cart.data?.products;
  const draft = validateDraft(info, lines);

  const isDelivered = !!lines && !draft.isCertificatesOnly && draft.hasDelivery;
  const costRequest = getCalculationBody(info, info.delivery, cartId);
  const calculation = useShopOrderCalculateDelivery(costRequest, {
    content: lines && describeLines(lines),
    enabled: isDelivered && !isEditing,
    placeholderData: undefined,
  });

  const cost = withoutStaleData(calculation);
  const state = useQueryState(withoutStaleData(cart, isEditing), ...(isDelivered ? [cost] : []));

  return {
    cartId,
    lines,
    draft,
    state,
    /** The request body that returned `deliveryPrice`. */
    costRequest: isDelivered ? costRequest : undefined,
    /** Undefined while loading, and for orders without delivery. */
    deliveryPrice: isDelivered && cost.data ? (cost.data.value ?? 0) : undefined,
  };
}
