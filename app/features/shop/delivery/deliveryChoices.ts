import type { ShopDeliveryResponse, ShopPickupPointResponse } from '@/api/shop/deliveryRecords';

import type { ShopAddressDetail, ShopOrderInfo } from '../draft/shopOrderInfo';
import type { AddressSuggestion } from '../queries/addressQuery';
import { DeliveryMethodType } from '../shopEnums';

// Each function returns the order draft after one choice on the delivery screens.

export const ADDRESS_DETAIL_PARTS = ['entrance', 'floor', 'flat'] as const;

export type AddressDetailParts = Omit<ShopAddressDetail, 'full'>;

/** Choosing the same address again keeps its entrance, floor and flat, and the choices made for it. */
export const withAddress = (info: ShopOrderInfo, address: AddressSuggestion): ShopOrderInfo =>
  info.address?.full === address.full ? info : { ...info, address: { ...address, detail: null } };

export function withAddressDetail(
  info: ShopOrderInfo,
  parts: AddressDetailParts,
  labels: AddressDetailParts,
): ShopOrderInfo {
  const full = ADDRESS_DETAIL_PARTS.filter((part) => parts[part].trim())
    .map((part) => `${labels[part]} ${parts[part]}`)
    .join(', ');
  if (!info.address || info.address.detail?.full === full) return info;
  return { ...info, address: { ...info.address, detail: { ...parts, full } } };
}

export const isChosenMethod = ({ delivery }: ShopOrderInfo, { id }: ShopDeliveryResponse): boolean =>
  !!delivery && String(delivery.id) === String(id);

/** Choosing another method clears the pickup point, which belongs to the previous method. */
export function withMethod(info: ShopOrderInfo, method: ShopDeliveryResponse, price?: number): ShopOrderInfo {
  if (isChosenMethod(info, method)) return info;
  const address = info.address?.full;
  const isToAddress = method.deliveryType !== DeliveryMethodType.Pvz || !!price;
  return { ...info, delivery: { ...method, price }, target: address && isToAddress ? { address } : null };
}

/** Copies only the fields that the order needs: the target is stored and sent, without the map's own fields. */
export const withPickupPoint = (
  info: ShopOrderInfo,
  { id, address, coords, tel, code, schedule, transit }: ShopPickupPointResponse,
): ShopOrderInfo => ({
  ...info,
  target: { id, address: String(address), coords, tel, code, schedule, transit },
});
