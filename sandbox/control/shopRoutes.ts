import type { FastifyInstance } from 'fastify';

import { findByPhone } from '../auth/accounts';
import { normalizePhone } from '../auth/phone';
import { createProducts, type Product } from '../data/products';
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
    products.push(...createProducts(count).slice(products.length));
    return { count: products.length };
  });

  app.post('/sandbox/products/:id', async (request) => {
    const product = findOrRefuse(sandbox.world.products, (request.params as { id: string }).id);
    const change: ProductChange = readJson(request);
    return Object.assign(product, change);
  });

  app.post('/sandbox/cart', async (request) => {
    const { world } = sandbox;
    const { phone = users[0]!.phone, counts = {} }: { phone?: string; counts?: Record<string, number> } =
      readJson(request);
    const user = findByPhone(world, normalizePhone(phone));
    if (!user) throw new Refusal(404, { message: 'No user has this phone' });
    const cart = findCart({ world, user });
    Object.entries(counts).forEach(([id, count]) => setCartCount(world, cart, id, count));
    return toCartResponse(world, cart);
  });
}
