import { createContext, useContext } from 'react';

import { type ShopOrderInfo, initialShopOrderInfo } from './shopOrderInfo';

export interface ShopOrderInfoContextValue {
  info: ShopOrderInfo;
  /** Replaces the draft. A new address clears `delivery`, `target` and `payment`, unless the same call changes them. */
  setInfo: (next: ShopOrderInfo | ((current: ShopOrderInfo) => ShopOrderInfo)) => void;
}

export const ShopOrderInfoContext = createContext<ShopOrderInfoContextValue>({
  info: initialShopOrderInfo,
  setInfo: () => undefined,
});

export const useShopOrderInfo = () => useContext(ShopOrderInfoContext);
