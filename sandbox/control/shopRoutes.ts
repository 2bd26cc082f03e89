/*
 * Lets a test prepare the shop: fill the catalogue, edit a product, set the status of an order and
 * fill a user's cart. The handlers work on the records in sandbox.world, the cart by way of the
 * functions in rest/carts.
 */
import type { FastifyInstance } from 'fastify';

import { ShopOrderResponseStatusEnum } from '@/api/shop/enumerations';

import { findByPhone } from '../auth/accounts';
import { normalizePhone } from '../auth/phone';
import { createProducts, type Product } from '../data/shop/products';
import type { ShopOrder } from '../data/shop/shopOrders';
import { users } from '../data/users';
import { readJson } from '../http/body';
import { Refusal } from '../Refusal';
import { findCart, setCartCount, toCartResponse } from '../rest/carts';
import { findOrRefuse } from '../rest/findOrRefuse';
import type { Sandbox } from '../Sandbox';

type ProductChange = Partial<Pick<Product, 'price' | 'quantity' | 'bonusesPercent' | 'isDisabled'>>;

export function addShopRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  app.post('/sandbox/products', async (request) => {
    const { count = 500 }: { count?: number } = readJson(request);
    const { products } = sandbox.world;
    // The count is the wanted total, not the number to add: with 20 products and a count of 500,
    // the first 20 created are skipped and 480 are added. A count at or below the current length
    // adds nothing.
    products.push(...createProducts(count).slice(products.length));
    return { count: products.length };
  });

  app.post('/sandbox/products/:id', async (request) => {
    const product = findOrRefuse(sandbox.world.products, (request.params as { id: string }).id);
    const change: ProductChange = readJson(request);
    return Object.assign(product, change);
  });

  app.post('/sandbox/orders/:id', async (request) => {
    const { id } = request.params as { id: string };
    const { shopOrders } = sandbox.world;
    // The path may hold either kind of id. zivivirId is tried first, and findOrRefuse handles
    // whatever does not match it.
    const order = shopOrders.find(({ zivivirId }) => zivivirId === id) ?? findOrRefuse(shopOrders, id);
    // A body without a status keeps the current one, so the order comes back unchanged.
    const { status = order.status }: Partial<ShopOrder> = readJson(request);
    if (!Object.values(ShopOrderResponseStatusEnum).includes(status)) {
      throw new Refusal(400, { message: 'No order can have this status' });
    }
    return Object.assign(order, { status });
  });

  app.post('/sandbox/cart', async (request) => {
    const { world } = sandbox;
    const { phone = users[0]!.phone, counts = {} }: { phone?: string; counts?: Record<string, number> } =
      readJson(request);
    const user = findByPhone(world, normalizePhone(phone));
    if (!user) throw new Refusal(404, { message: 'No user has this phone' });
    const cart = findCart({ world, user });
    // Keys are product ids. setCartCount is called only for the ids listed here, one after
    // another.
    Object.entries(counts).forEach(([id, count]) => setCartCount(world, cart, id, count));
    return toCartResponse(world, cart);
  });
}
