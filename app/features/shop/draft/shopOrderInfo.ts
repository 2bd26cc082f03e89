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
  /** Taken from the user's account, not saved by the buyer. */
  isAutoLoaded: boolean;
}

export interface ShopAddressDetail {
  entrance: string;
  floor: string;
  flat: string;
  /** The filled parts as one text. */
  full: string;
}

export interface ShopOrderAddress extends AddressSuggestion {
  detail?: ShopAddressDetail | null;
}

/** A pickup point, or the courier's address alone. */
export type ShopOrderTarget = Partial<ShopPickupPointResponse> & { address: string };

export type ShopOrderDelivery = ShopDeliveryResponse & { price?: number };

/** The buyer's choices for the next order. */
export interface ShopOrderInfo {
  recipient: ShopOrderRecipient | null;
  payment: ShopPaymentResponse | null;
  delivery: ShopOrderDelivery | null;
  target: ShopOrderTarget | null;
  address: ShopOrderAddress | null;
  /** Points to spend. */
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

/** Payment methods that the app adds to the shop's own, always disabled. */
export enum FakePaymentMethodEnum {
  Cash = 'CASH',
  OnDelivery = 'ON_DELIVERY',
}

/** Entrance, floor and flat matter to a courier only. */
function withDetail(line: string | undefined, { address, delivery }: ShopOrderInfo): string {
  const detail = address?.detail?.full;
  if (!line || !detail || delivery?.deliveryType === DeliveryMethodType.Pvz) return line ?? '';
  return `${line}, ${detail.toLowerCase()}`;
}

export const getFullAddress = (info: ShopOrderInfo): string => withDetail(info.address?.full, info);

/** Where the order goes. */
export const getTargetAddress = (info: ShopOrderInfo): string => withDetail(info.target?.address, info);
