import { createContext, useContext } from 'react';

import type { OrderToPlace } from './placeOrder';
import type { EcomOrder } from '../ecommerce/ecomRecords';

/** The screen to open after an order request. */
export type NextStep =
  | { screen: 'ShopPaymentView'; params: { url: string; tracking: { order: EcomOrder } } }
  | { screen: 'ShopCart' | 'MyOrders'; params?: undefined };

/** Kept only in memory: guests cannot fetch their orders from the shop. */
export interface GuestOrder {
  /** Also the order number. Empty if the shop returned none. */
  id: string;
  total: number;
  createdAt: string;
  /** URL of the payment page, unique for each order. */
  url: string;
  isPaid: boolean;
}

export interface OrderPlacing {
  /** An order request is running, from any screen. Do not send another one. */
  isPlacing: boolean;
  place: (order: OrderToPlace) => Promise<void>;
  /** Set after an order request, until the checkout or a tap on the toast has opened this screen. */
  nextStep: NextStep | undefined;
  clearNextStep: () => void;
  /** Placed since the app was started, newest first. */
  guestOrders: readonly GuestOrder[];
  recordPayment: (url: string, isPaid: boolean) => void;
}

export const OrderPlacingContext = createContext<OrderPlacing>({
  isPlacing: false,
  place: () => Promise.resolve(),
  nextStep: undefined,
  clearNextStep: () => undefined,
  guestOrders: [],
  recordPayment: () => undefined,
});

export const useOrderPlacing = () => useContext(OrderPlacingContext);
