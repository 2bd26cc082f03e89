import { type QueryClient, useMutationState, useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';

import type { ShopCartCheckResponse, ShopCartResponse } from '@/api/shop/cartRecords';
import type { ShopCartCheckResponseTypeEnum } from '@/api/shop/enumerations';
import { ShopCartApi } from '@/services/backend/registry/shop';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readRecord } from '@/services/query/responses';

import { getCartCheckQueryKey, getShopCartQueryKey } from './keys';
import { type CartEdit, applyCartEdit } from '../cart/cartEdits';

export const CART_EDIT_KEY = ['shop', 'cart-edit'];

const pendingEdits = { mutationKey: CART_EDIT_KEY, status: 'pending' } as const;

export const listCartEdits = (client: QueryClient): CartEdit[] =>
  client
    .getMutationCache()
    .findAll(pendingEdits)
    .map(({ state }) => state.variables as CartEdit);

export type ShopCartFindings = Partial<Record<ShopCartCheckResponseTypeEnum, ShopCartCheckResponse>>;

/** Keys are product ids. An empty record means that the cart can be ordered. */
export type ShopCartCheckRecord = Record<string, ShopCartFindings>;

export function convertShopCartCheckToRecord(
  findings: readonly ShopCartCheckResponse[],
): ShopCartCheckRecord {
  const record = new Map<string, ShopCartFindings>();
  for (const finding of findings) {
    const id = String(finding.id);
    record.set(id, { ...record.get(id), [finding.type]: finding });
  }
  return Object.fromEntries(record);
}

export async function fetchShopCart(cartId?: string, signal?: AbortSignal): Promise<ShopCartResponse> {
  const response = await ShopCartApi.shopCartControllerGetProduct(cartId, { signal });
  const cart = readRecord(response);
  const lines = readList({ ...response, data: cart.products ?? [] }).filter(({ id }) => id != null);
  return { ...cart, products: lines.map((line) => ({ ...line, id: String(line.id) })) };
}

export const fetchShopCartCheck = async (cartId?: string): Promise<ShopCartCheckRecord> =>
  convertShopCartCheckToRecord(readList(await ShopCartApi.shopCartControllerCheckCart(cartId)));

/**
 * Optimistic updates: the cache contains only confirmed data, and `select` applies the pending edits. So a failed edit
 * needs no rollback, and a refetch cannot undo a pending one.
 */
export function useShopCartQuery(
  cartId?: string,
  options?: Omit<QueryOverrides<ShopCartResponse>, 'select'>,
) {
  const edits = useMutationState({
    filters: pendingEdits,
    select: ({ state }) => state.variables as CartEdit,
  });
  return useQuery({
    queryKey: getShopCartQueryKey(cartId),
    queryFn: ({ signal }) => fetchShopCart(cartId, signal),
    select: useCallback((cart: ShopCartResponse) => edits.reduce(applyCartEdit, cart), [edits]),
    ...options,
  });
}

export const useCheckShopCartQuery = (cartId?: string, options?: QueryOverrides<ShopCartCheckRecord>) =>
  useQuery({ queryKey: getCartCheckQueryKey(cartId), queryFn: () => fetchShopCartCheck(cartId), ...options });
