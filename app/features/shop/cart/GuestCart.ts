import type { QueryClient } from '@tanstack/react-query';

import type { ShopCartResponse } from '@/api/shop/cartRecords';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { fetchShopCart } from '../queries/cartQueries';
import { getShopCartQueryKey } from '../queries/keys';

const { CART_ID } = GeneralStorageKeysEnum;

/** Stores the id of a guest's cart, so that the cart survives a restart. */
export class GuestCart {
  private readonly listeners = new Set<() => void>();
  private cartRequest?: Promise<string>;

  constructor(private readonly client: QueryClient) {}

  readonly getId = (): string | undefined => storage.general.getString(CART_ID) || undefined;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  adopt(cart: ShopCartResponse): string {
    const id = String(cart.id);
    this.client.setQueryData(getShopCartQueryKey(id), cart);
    storage.general.set(CART_ID, id);
    this.listeners.forEach((listener) => listener());
    return id;
  }

  forget(): void {
    storage.general.delete(CART_ID);
    this.listeners.forEach((listener) => listener());
  }

  /** Without an id, the service would create a new cart for each edit. Concurrent edits share one request. */
  async requireId(): Promise<string> {
    const id = this.getId();
    if (id) return id;
    this.cartRequest ??= fetchShopCart()
      .then((cart) => this.getId() ?? this.adopt(cart))
      .finally(() => (this.cartRequest = undefined));
    return this.cartRequest;
  }
}
