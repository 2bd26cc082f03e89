/*
 * Finds, shows, checks and changes the shopping carts kept in `world`. A cart line remembers the
 * price and bonus percentage from when the product was added; checkCart compares them with the
 * current product, reports differences and takes over the new values. Apart from toCartResponse,
 * the functions can change the stored data in place.
 */
import { randomUUID } from 'node:crypto';

import type { ShopCartCheckResponse, ShopCartResponse } from '@/api/shop/cartRecords';

import { findOrRefuse } from './findOrRefuse';
import type { RestCall } from './routing/handler';
import type { Cart } from '../data/shop/products';
import type { World } from '../data/world';

/** A signed-in user has one cart, whatever id is sent. A guest without an id gets a new one. */
export function findCart({ world, user }: Pick<RestCall, 'world' | 'user'>, id?: string | null): Cart {
  const userId = user?.id ?? null;
  const carts = world.carts.filter((cart) => cart.userId === userId);
  // For a guest `carts` holds just the carts without a user, so the id of a signed-in user's cart
  // isn't among them.
  if (!user && id) return findOrRefuse(carts, id);
  if (user && carts[0]) return carts[0];
  const cart: Cart = { id: randomUUID(), userId, lines: [] };
  world.carts.push(cart);
  return cart;
}

export const toCartResponse = (world: World, cart: Cart): ShopCartResponse => ({
  id: cart.id,
  products: cart.lines.map((line) => {
    const { name, price, oldPrice, quantity, mainPhoto, bonusesPercent, type, vendorCode } = findOrRefuse(
      world.products,
      line.id,
    );
    // The line shows its remembered price and `product` the current one, so the two can differ
    // until the cart is checked.
    return {
      ...line,
      type,
      product: { name, price, oldPrice, quantity, mainPhoto, bonusesPercent, type, vendorCode },
    };
  }),
});

/** Reports a changed price or percentage once, and then updates the line. */
export const checkCart = (world: World, cart: Cart): ShopCartCheckResponse[] =>
  cart.lines.flatMap((line) => {
    const { id, isDisabled, quantity, price, bonusesPercent } = findOrRefuse(world.products, line.id);
    const findings: ShopCartCheckResponse[] = [];
    if (isDisabled) findings.push({ id, type: 'disabled' });
    if (line.count > quantity) findings.push({ id, type: 'overflow' });
    if (line.price !== price)
      findings.push({ id, type: 'price_was_changed', value: { ref: line.price, new: price } });
    if (line.bonusesPercent !== bonusesPercent) {
      findings.push({
        id,
        type: 'bonuses_was_changed',
        value: { ref: line.bonusesPercent, new: bonusesPercent },
      });
    }
    // Must follow the comparisons. A line at 100 for a product now at 120 reports ref 100 and new
    // 120, and matches at the next check. Disabled products and excess counts are reported again
    // each time.
    Object.assign(line, { price, bonusesPercent });
    return findings;
  });

/** Accepts more pieces than are in stock: the cart check reports that. */
export function setCartCount(world: World, cart: Cart, productId: unknown, count: number): void {
  const { id, price, bonusesPercent } = findOrRefuse(world.products, productId);
  const line = cart.lines.find((other) => other.id === id);
  // Zero for a product outside the cart removes nothing. Otherwise the count replaces the old one,
  // and an existing line keeps its price so that the check can still report a change.
  if (count === 0) cart.lines = cart.lines.filter((other) => other !== line);
  else if (line) line.count = count;
  else cart.lines.push({ id, count, price, bonusesPercent });
}
