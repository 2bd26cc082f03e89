import type { QueryClient } from '@tanstack/react-query';

import type { RouteId } from '@/navigation/routeId';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { isRecord } from '@/services/utils/values';

import type { ShopOrderInfo } from './shopOrderInfo';
import {
  getShopPaymentMethodsQueryOptions,
  getShopPickupPointsQueryOptions,
} from '../queries/deliveryQueries';
import { DeliveryMethodType } from '../shopEnums';

const storeKeys = {
  address: GeneralStorageKeysEnum.SHOP_DELIVERY_ADDRESS,
  delivery: GeneralStorageKeysEnum.SHOP_DELIVERY_TYPE,
  target: GeneralStorageKeysEnum.SHOP_DELIVERY_TARGET,
  payment: GeneralStorageKeysEnum.SHOP_PAYMENT_METHOD,
};

type StoredField = keyof typeof storeKeys;

export function storeField<Field extends StoredField>(field: Field, value: ShopOrderInfo[Field]): void {
  if (value) storage.general.set(storeKeys[field], JSON.stringify(value));
  else storage.general.delete(storeKeys[field]);
}

/** Texts that the checkout draws and sends. */
const neededTexts: Record<StoredField, readonly string[]> = {
  address: ['city', 'full'],
  delivery: ['name', 'deliveryType'],
  target: ['address'],
  payment: ['name'],
};

/** A choice that came from an odd answer or an older version is none: it would fail the checkout at every start. */
function readField<Field extends StoredField>(field: Field): ShopOrderInfo[Field] | null {
  try {
    const choice: unknown = JSON.parse(storage.general.getString(storeKeys[field]) ?? 'null');
    const isSound = isRecord(choice) && neededTexts[field].every((key) => typeof choice[key] === 'string');
    return isSound ? (choice as ShopOrderInfo[Field]) : null;
  } catch {
    return null;
  }
}

/** What is chosen for one address and means nothing at another. */
const addressChoices = ['target', 'payment', 'delivery'] as const;

const identityOf = (choice: { id?: string | number; address?: string } | null) =>
  `${choice?.id}|${choice?.address}`;

/** Stores what has changed and gives the new draft, in which a new address has cleared the choices for the old one. */
export function storeDraftChange(previous: ShopOrderInfo, next: ShopOrderInfo): ShopOrderInfo {
  const draft = { ...next };
  const isNewAddress = previous.address?.full !== next.address?.full;
  for (const field of addressChoices) {
    const isChosenNow = identityOf(previous[field]) !== identityOf(next[field]);
    if (isNewAddress && !isChosenNow) draft[field] = null;
    if (isNewAddress || isChosenNow) storeField(field, draft[field]);
  }
  if (previous.address?.detail?.full !== next.address?.detail?.full) storeField('address', next.address);
  else if (isNewAddress) storeField('address', next.address && { ...next.address, detail: null });
  return draft;
}

/** The stored choices, as far as the shop still offers them. */
export async function readStoredDraft(client: QueryClient): Promise<Pick<ShopOrderInfo, StoredField>> {
  const address = readField('address');
  const city = address?.city;
  const payment = city ? readField('payment') : null;
  const delivery = readField('delivery');
  const target = delivery && readField('target');

  const isOffered = async (id: RouteId, offers: Promise<{ id: RouteId }[]>) =>
    (await offers).some((offer) => String(offer.id) === String(id));

  const isTargetValid = async () => {
    if (delivery?.deliveryType === DeliveryMethodType.Courier) return !!target?.address;
    if (delivery?.deliveryType !== DeliveryMethodType.Pvz || !target?.id || !city) return false;
    return isOffered(target.id, client.fetchQuery(getShopPickupPointsQueryOptions(city)));
  };

  const [hasPayment, hasTarget] = await Promise.all([
    payment && isOffered(payment.id, client.fetchQuery(getShopPaymentMethodsQueryOptions(city))),
    isTargetValid(),
  ]);
  return { address, delivery, payment: hasPayment ? payment : null, target: hasTarget ? target : null };
}

/** A restore takes time: what the buyer has edited since it began stays, with the choices that hang on it. */
export function keepEdits(before: ShopOrderInfo, now: ShopOrderInfo, restored: ShopOrderInfo): ShopOrderInfo {
  const kept = (Object.keys(now) as (keyof ShopOrderInfo)[]).filter((field) => now[field] !== before[field]);
  if (now.address?.full !== before.address?.full) kept.push(...addressChoices);
  if (now.delivery?.id !== before.delivery?.id) kept.push('target');
  return { ...restored, ...Object.fromEntries(kept.map((field) => [field, now[field]])) };
}
