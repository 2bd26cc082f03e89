import type { ShopDeliveryResponse, ShopPickupPointResponse } from '@/api/shop/deliveryRecords';

import type { ShopAddressDetail, ShopOrderInfo } from '../draft/shopOrderInfo';
import type { AddressSuggestion } from '../queries/addressQuery';
import { DeliveryMethodType } from '../shopEnums';

// What each choice on the delivery screens makes of the draft.

export const ADDRESS_DETAIL_PARTS = ['entrance', 'floor', 'flat'] as const;

export type AddressDetailParts = Omit<ShopAddressDetail, 'full'>;

/** The same address again keeps its detail, and with it all that was chosen for it. */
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

/** A courier goes to the address, whatever it costs. A pickup point serves only the method that it was chosen for. */
export function withMethod(info: ShopOrderInfo, method: ShopDeliveryResponse, price?: number): ShopOrderInfo {
  if (isChosenMethod(info, method)) return info;
  const address = info.address?.full;
  const isToAddress = method.deliveryType !== DeliveryMethodType.Pvz || !!price;
  return { ...info, delivery: { ...method, price }, target: address && isToAddress ? { address } : null };
}

/** The target is stored and sent with the order, so what only the map needs stays behind. */
export const withPickupPoint = (
  info: ShopOrderInfo,
  { id, address, coords, tel, code, schedule, transit }: ShopPickupPointResponse,
): ShopOrderInfo => ({
  ...info,
  target: { id, address: String(address), coords, tel, code, schedule, transit },
});
