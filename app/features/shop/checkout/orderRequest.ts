import type { ShopCartProductResponse } from '@/api/shop/cartRecords';
import { ShopCartProductResponseTypeEnum, ShopOrderCreateDtoContactWayEnum } from '@/api/shop/enumerations';
import type { ShopOrderCreateDto } from '@/api/shop/orderRecords';

import { getTargetAddress, type ShopOrderInfo } from '../draft/shopOrderInfo';
import { DeliveryMethodType } from '../shopEnums';

const { Email, Phone } = ShopOrderCreateDtoContactWayEnum;

export type DraftState = ReturnType<typeof validateDraft>;

/** Checks which parts of the draft are complete. `lines` are undefined until the cart is loaded. */
export function validateDraft(
  { recipient, address, delivery, target, payment }: ShopOrderInfo,
  lines: readonly Pick<ShopCartProductResponse, 'type'>[] | undefined,
) {
  const isCertificatesOnly = !!lines?.every(
    ({ type }) => type === ShopCartProductResponseTypeEnum.Certificate,
  );
  const hasRecipient =
    !!recipient &&
    [recipient.lastName, recipient.firstName, recipient.patronymic, recipient.phone].every(Boolean) &&
    (recipient.contactWay !== Email || !!recipient.email);
  const hasDelivery =
    isCertificatesOnly || delivery?.deliveryType === DeliveryMethodType.Courier || !!(delivery && target?.id);

  return {
    isCertificatesOnly,
    hasRecipient,
    hasAddress: !!address?.city && !!address.full,
    hasDelivery,
    hasPayment: !!payment,
  };
}

interface OrderExtras {
  cartId?: string;
  promoCode?: string;
  /** Calculated for this cart. The price in the draft may belong to an earlier cart. */
  deliveryPrice?: number;
}

/** Returns undefined while the draft is incomplete. */
export function getOrderRequest(
  info: ShopOrderInfo,
  { hasDelivery, hasRecipient, isCertificatesOnly }: DraftState,
  { cartId, promoCode, deliveryPrice = 0 }: OrderExtras,
): ShopOrderCreateDto | undefined {
  const { address, payment, recipient } = info;
  if (!hasDelivery || !hasRecipient || !recipient || !payment || !address?.city) return undefined;

  // Certificates need no delivery, but the draft may still contain that of the last order.
  const delivery = isCertificatesOnly ? null : info.delivery;
  // For a courier, ignore a pickup point that is still in the draft.
  const isCourier = delivery?.deliveryType === DeliveryMethodType.Courier;
  const target = delivery && (isCourier ? { address: address.full } : info.target);

  return {
    cartId,
    bonuses: 0,
    city: address.city,
    delivery: delivery ? { ...delivery, price: deliveryPrice } : undefined,
    payment,
    contactWay: recipient.contactWay || Phone,
    email: recipient.email || undefined,
    firstName: recipient.firstName,
    lastName: recipient.lastName,
    middleName: recipient.patronymic,
    phone: recipient.phone,
    deliveryPoint: { ...target, address: getTargetAddress({ ...info, target }) },
    promoCode,
  };
}

/** Removes name, contacts and address, for analytics and logs. */
export function withoutPersonalFields({
  lastName: _lastName,
  firstName: _firstName,
  middleName: _middleName,
  email: _email,
  phone: _phone,
  ...order
}: ShopOrderCreateDto) {
  return { ...order, deliveryPoint: { ...order.deliveryPoint, address: '' } };
}
