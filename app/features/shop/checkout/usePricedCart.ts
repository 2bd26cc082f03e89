import { useIsMutating, type UseQueryResult } from '@tanstack/react-query';

import { useQueryState } from '@/services/query/useQueryState';

import { validateDraft } from './orderRequest';
import { describeLines } from './orderSums';
import { useCart } from '../cart/useCart';
import { getCalculationBody } from '../draft/getCalculationBody';
import type { ShopOrderInfo } from '../draft/shopOrderInfo';
import { CART_EDIT_KEY, useShopCartQuery } from '../queries/cartQueries';
import { useShopOrderCalculateDelivery } from '../queries/deliveryQueries';

/** Money is asked only for what has just been read: an answer that is being renewed, or could not be, is none. */
const newestOf = <Data>(query: UseQueryResult<Data>, isChanging = false) => ({
  ...query,
  data: query.isSuccess && query.fetchStatus === 'idle' && !isChanging ? query.data : undefined,
});

/** The cart, and what the draft's delivery costs for it. Both are sure only while `state` is "ready". */
export function usePricedCart(info: ShopOrderInfo) {
  const { cartId } = useCart();
  const cart = useShopCartQuery(cartId);
  // An edit shows in the lines before the service knows of it.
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

  const cost = newestOf(calculation);
  const state = useQueryState(newestOf(cart, isEditing), ...(isDelivered ? [cost] : []));

  return {
    cartId,
    lines,
    draft,
    state,
    /** What `deliveryPrice` answers. */
    costRequest: isDelivered ? costRequest : undefined,
    /** Absent while it is not known, and where nothing is delivered. */
    deliveryPrice: isDelivered && cost.data ? (cost.data.value ?? 0) : undefined,
  };
}
