import { createContext, useContext } from 'react';

import type { OrderToPlace } from './placeOrder';
import type { EcomOrder } from '../ecommerce/ecomRecords';

/** Where the buyer goes once an order request has ended. */
export type NextStep =
  | { screen: 'ShopPaymentView'; params: { url: string; tracking: { order: EcomOrder } } }
  | { screen: 'ShopCart' | 'MyOrders'; params?: undefined };

/** What only the app knows of an order, as no list of the shop has it. */
export interface GuestOrder {
  /** Also its number; empty where the shop has told none. */
  id: string;
  total: number;
  createdAt: string;
  /** Of its payment page, and its own alone. */
  url: string;
  isPaid: boolean;
}

export interface OrderPlacing {
  /** An order is on its way, whatever screen it was sent from: no other may leave. */
  isPlacing: boolean;
  place: (order: OrderToPlace) => Promise<void>;
  /** Where the last order leads, until the buyer has gone there from the checkout or from the toast. */
  nextStep: NextStep | undefined;
  clearNextStep: () => void;
  /** Those of the app's run, the newest first. */
  guestOrders: readonly GuestOrder[];
  notePayment: (url: string, isPaid: boolean) => void;
}

export const OrderPlacingContext = createContext<OrderPlacing>({
  isPlacing: false,
  place: () => Promise.resolve(),
  nextStep: undefined,
  clearNextStep: () => undefined,
  guestOrders: [],
  notePayment: () => undefined,
});

export const useOrderPlacing = () => useContext(OrderPlacingContext);
