import type { QueryClient } from '@tanstack/react-query';

import type { ShopCartResponse } from '@/api/shop/cartRecords';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { fetchShopCart } from '../queries/cartQueries';
import { getShopCartQueryKey } from '../queries/keys';

const { CART_ID } = GeneralStorageKeysEnum;

/** The id under which a guest finds their cart again, also after a restart. */
export class GuestCart {
  private readonly listeners = new Set<() => void>();
  private opening?: Promise<string>;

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

  /** An edit without an id would go into a cart that nobody finds again. Edits made together share one cart. */
  async requireId(): Promise<string> {
    const id = this.getId();
    if (id) return id;
    this.opening ??= fetchShopCart()
      .then((cart) => this.getId() ?? this.adopt(cart))
      .finally(() => (this.opening = undefined));
    return this.opening;
  }
}
