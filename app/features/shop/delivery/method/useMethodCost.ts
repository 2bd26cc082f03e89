import { useEffect } from 'react';

import type { ShopDeliveryResponse } from '@/api/shop/deliveryRecords';
import { useQueryState } from '@/services/query/useQueryState';

import { useCart } from '../../cart/useCart';
import { getCalculationBody } from '../../draft/getCalculationBody';
import { useShopOrderInfo } from '../../draft/useShopOrderInfo';
import { useShopOrderCalculateDelivery } from '../../queries/deliveryQueries';
import { DeliveryMethodType } from '../../shopEnums';
import { isChosenMethod } from '../deliveryChoices';

/** Fetches the delivery cost of a method. For the chosen method, it also updates the price in the draft. */
export function useMethodCost(method: ShopDeliveryResponse) {
  const { info, setInfo } = useShopOrderInfo();
  const needsPoint = method.deliveryType === DeliveryMethodType.Pvz && !info.target?.id;
  const calculation = useShopOrderCalculateDelivery(getCalculationBody(info, method, useCart().cartId), {
    enabled: !needsPoint,
  });

  // After a failed refetch, `data` may be the cost for an earlier cart.
  const shown = needsPoint || calculation.isError ? undefined : calculation.data;
  const current = calculation.isPlaceholderData ? undefined : shown;
  const state = useQueryState(...(needsPoint ? [] : [{ ...calculation, data: current }]));

  const price = current?.value;
  const isOutdated = isChosenMethod(info, method) && price !== undefined && price !== info.delivery?.price;
  useEffect(() => {
    if (isOutdated)
      setInfo((draft) => ({ ...draft, delivery: draft.delivery && { ...draft.delivery, price } }));
  }, [isOutdated, price, setInfo]);

  return {
    ...state,
    needsPoint,
    /** While the status is "loading", this is the response for the previous point, address or cart. */
    shown,
    price,
  };
}
