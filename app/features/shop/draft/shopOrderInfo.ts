import type {
  ShopDeliveryResponse,
  ShopPaymentResponse,
  ShopPickupPointResponse,
} from '@/api/shop/deliveryRecords';
import type { ShopOrderCreateDtoContactWayEnum } from '@/api/shop/enumerations';

import type { AddressSuggestion } from '../queries/addressQuery';
import { DeliveryMethodType } from '../shopEnums';

export interface ShopOrderRecipient {
  lastName: string;
  firstName: string;
  patronymic: string;
  phone: string;
  email: string;
  contactWay: ShopOrderCreateDtoContactWayEnum;
  /** Filled from the user's account, not entered by the buyer. */
  isAutoLoaded: boolean;
}

export interface ShopAddressDetail {
  entrance: string;
  floor: string;
  flat: string;
  /** All non-empty parts in one string. */
  full: string;
}

export interface ShopOrderAddress extends AddressSuggestion {
  detail?: ShopAddressDetail | null;
}

/** A pickup point. For a courier, only `address` is set. */
export type ShopOrderTarget = Partial<ShopPickupPointResponse> & { address: string };

export type ShopOrderDelivery = ShopDeliveryResponse & { price?: number };

/** The draft of the next order. */
export interface ShopOrderInfo {
  recipient: ShopOrderRecipient | null;
  payment: ShopPaymentResponse | null;
  delivery: ShopOrderDelivery | null;
  target: ShopOrderTarget | null;
  address: ShopOrderAddress | null;
  /** Number of points to spend. */
  bonuses: number;
}

export const initialShopOrderInfo: ShopOrderInfo = {
  recipient: null,
  payment: null,
  delivery: null,
  target: null,
  address: null,
  bonuses: 0,
};

/** Payment methods that are shown but always disabled. */
export enum FakePaymentMethodEnum {
  Cash = 'CASH',
  OnDelivery = 'ON_DELIVERY',
}

/** Adds entrance, floor and flat, except for a pickup point. */
function withDetail(line: string | undefined, { address, delivery }: ShopOrderInfo): string {
  const detail = address?.detail?.full;
  if (!line || !detail || delivery?.deliveryType === DeliveryMethodType.Pvz) return line ?? '';
  return `${line}, ${detail.toLowerCase()}`;
}

export const getFullAddress = (info: ShopOrderInfo): string => withDetail(info.address?.full, info);

/** The delivery address: of the pickup point, or of the buyer. */
export const getTargetAddress = (info: ShopOrderInfo): string => withDetail(info.target?.address, info);
