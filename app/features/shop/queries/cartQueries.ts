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

const editsOnTheirWay = { mutationKey: CART_EDIT_KEY, status: 'pending' } as const;

export const listCartEdits = (client: QueryClient): CartEdit[] =>
  client
    .getMutationCache()
    .findAll(editsOnTheirWay)
    .map(({ state }) => state.variables as CartEdit);

export type ShopCartFindings = Partial<Record<ShopCartCheckResponseTypeEnum, ShopCartCheckResponse>>;

/** By product id; without a key when the cart can be ordered. */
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
  const answer = await ShopCartApi.shopCartControllerGetProduct(cartId, { signal });
  const cart = readRecord(answer);
  const lines = readList({ ...answer, data: cart.products ?? [] }).filter(({ id }) => id != null);
  return { ...cart, products: lines.map((line) => ({ ...line, id: String(line.id) })) };
}

export const fetchShopCartCheck = async (cartId?: string): Promise<ShopCartCheckRecord> =>
  convertShopCartCheckToRecord(readList(await ShopCartApi.shopCartControllerCheckCart(cartId)));

/**
 * The cache holds what the service has confirmed, and edits on their way are laid over it here. So one that fails
 * is gone by itself, and no refetch undoes one that is still running.
 */
export function useShopCartQuery(
  cartId?: string,
  options?: Omit<QueryOverrides<ShopCartResponse>, 'select'>,
) {
  const edits = useMutationState({
    filters: editsOnTheirWay,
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
