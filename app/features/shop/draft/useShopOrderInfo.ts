import { createContext, useContext } from 'react';

import { type ShopOrderInfo, initialShopOrderInfo } from './shopOrderInfo';

export interface ShopOrderInfoContextValue {
  info: ShopOrderInfo;
  /** Takes a whole draft. A new address clears the delivery, target and payment that the same call does not change. */
  setInfo: (next: ShopOrderInfo | ((current: ShopOrderInfo) => ShopOrderInfo)) => void;
}

export const ShopOrderInfoContext = createContext<ShopOrderInfoContextValue>({
  info: initialShopOrderInfo,
  setInfo: () => undefined,
});

export const useShopOrderInfo = () => useContext(ShopOrderInfoContext);
