/*
 * Keeps the buyer's address, delivery, target and payment in the device storage and brings them
 * back into a draft. `storeDraftChange` runs on an edit: it clears choices that depend on a
 * replaced address and writes what changed. `readStoredDraft` reads the fields, drops malformed
 * ones and checks the payment and pickup point against the shop's current offers. As that takes
 * time, `keepRecentEdits` then merges its result with edits made meanwhile.
 */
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

/**
 * An empty value deletes the entry, so that a cleared choice does not return at the next restore.
 */
export function storeField<Field extends StoredField>(field: Field, value: ShopOrderInfo[Field]): void {
  if (value) storage.general.set(storeKeys[field], JSON.stringify(value));
  else storage.general.delete(storeKeys[field]);
}

/** The checkout needs these fields to be strings. */
const requiredStrings: Record<StoredField, readonly string[]> = {
  address: ['city', 'full'],
  delivery: ['name', 'deliveryType'],
  target: ['address'],
  payment: ['name'],
};

/** Ignores malformed values, like those of an older app version: they would crash the checkout at each start. */
function readField<Field extends StoredField>(field: Field): ShopOrderInfo[Field] | null {
  try {
    // A missing entry is parsed as null and so ends as null, without an exception.
    const choice: unknown = JSON.parse(storage.general.getString(storeKeys[field]) ?? 'null');
    const isValid =
      isRecord(choice) && requiredStrings[field].every((key) => typeof choice[key] === 'string');
    return isValid ? (choice as ShopOrderInfo[Field]) : null;
  } catch {
    return null;
  }
}

/** A new address clears these choices. */
const addressChoices = ['target', 'payment', 'delivery'] as const;

/**
 * The address is included because a courier's target may have no id. Two null choices give the
 * same text and count as unchanged.
 */
const getIdentity = (choice: { id?: string | number; address?: string } | null) =>
  `${choice?.id}|${choice?.address}`;

/** Stores the changed fields. Returns the new draft, without choices that belong to a previous address. */
export function storeDraftChange(previous: ShopOrderInfo, next: ShopOrderInfo): ShopOrderInfo {
  const draft = { ...next };
  // Only `full` counts here. A changed entrance, floor or flat leaves the choices alone.
  const isNewAddress = previous.address?.full !== next.address?.full;
  for (const field of addressChoices) {
    // A choice that differs from the previous one was made in this same call, so it belongs to the
    // new address and survives.
    const isChosenNow = getIdentity(previous[field]) !== getIdentity(next[field]);
    if (isNewAddress && !isChosenNow) draft[field] = null;
    // After a new address all three entries are written, which deletes those just cleared.
    if (isNewAddress || isChosenNow) storeField(field, draft[field]);
  }
  if (previous.address?.detail?.full !== next.address?.detail?.full) storeField('address', next.address);
  else if (isNewAddress) storeField('address', next.address && { ...next.address, detail: null });
  return draft;
}

/** Restores the stored choices, except those that the shop no longer offers. */
export async function readStoredDraft(client: QueryClient): Promise<Pick<ShopOrderInfo, StoredField>> {
  const address = readField('address');
  const city = address?.city;
  // Payment methods are offered per city, so without a city the stored one cannot be checked and
  // is dropped.
  const payment = city ? readField('payment') : null;
  const delivery = readField('delivery');
  const target = delivery && readField('target');

  // Compares ids as text, so a stored 5 matches an offered '5'.
  const isOffered = async (id: RouteId, offers: Promise<{ id: RouteId }[]>) =>
    (await offers).some((offer) => String(offer.id) === String(id));

  // A courier needs just an address. A pickup point also needs an id and a city, and must still be
  // in that city's list.
  const isTargetValid = async () => {
    if (delivery?.deliveryType === DeliveryMethodType.Courier) return !!target?.address;
    if (delivery?.deliveryType !== DeliveryMethodType.Pvz || !target?.id || !city) return false;
    return isOffered(target.id, client.fetchQuery(getShopPickupPointsQueryOptions(city)));
  };

  // Both lists load in parallel, and a list with nothing to check is not requested. If a request
  // fails, the whole restore rejects.
  const [hasPayment, hasTarget] = await Promise.all([
    payment && isOffered(payment.id, client.fetchQuery(getShopPaymentMethodsQueryOptions(city))),
    isTargetValid(),
  ]);
  return { address, delivery, payment: hasPayment ? payment : null, target: hasTarget ? target : null };
}

/** Keeps edits that the buyer made while the stored draft was loading, and the choices that depend on them. */
export function keepRecentEdits(
  before: ShopOrderInfo,
  now: ShopOrderInfo,
  restored: ShopOrderInfo,
): ShopOrderInfo {
  // Compares by reference. Without an edit, `now` and `before` hold the same values, nothing is
  // kept and the restored draft wins.
  const kept = (Object.keys(now) as (keyof ShopOrderInfo)[]).filter((field) => now[field] !== before[field]);
  // These fields are taken from `now` even when null, or choices for the stored address would join
  // the new one.
  if (now.address?.full !== before.address?.full) kept.push(...addressChoices);
  // The stored target belongs to the stored delivery. A buyer who switched to a courier must not
  // get the old pickup point back.
  if (now.delivery?.id !== before.delivery?.id) kept.push('target');
  return { ...restored, ...Object.fromEntries(kept.map((field) => [field, now[field]])) };
}
