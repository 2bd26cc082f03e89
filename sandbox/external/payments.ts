/*
 * Plays a payment provider. openPayment stores a bill in the world and returns the URL of its
 * page; the buttons on that page post the choice, which sets the status, runs the callback and
 * redirects to one of the return URLs. All routes find the payment by its path in world.payments,
 * so that record is the single state they share. Two control routes list the payments and open one
 * without the app.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { randomUUID } from 'node:crypto';

import { readJson } from '../http/body';
import { refuse } from '../Refusal';
import type { RestCall } from '../rest/routing/handler';
import type { Sandbox } from '../Sandbox';
import { drawPaymentPage } from './paymentPages';

export interface Bill {
  title: string;
  /** Roubles. */
  amount: number;
  /** The last segments of the two return URLs. */
  markers?: { success: string; failure: string };
  /** Called once, before the user returns to the app. */
  onPaid?: () => void;
}

/**
 * The status starts as "open" and can change between declined and paid attempts until it is
 * "paid", which is final.
 */
export interface Payment extends Bill {
  status: 'open' | 'declined' | 'paid';
  url: string;
  successUrl: string;
  failUrl: string;
}

/** Creates a bill. Returns its payment page URL, which contains both return URLs. */
export function openPayment({ world, origin }: Pick<RestCall, 'world' | 'origin'>, bill: Bill): string {
  // This path is both the start of the URLs and the key in world.payments, so the routes can
  // rebuild the key from the id.
  const page = `/pay/${randomUUID()}`;
  const { success = 'success', failure = 'fail' } = bill.markers ?? {};
  const returnUrls = { successUrl: `${origin}${page}/${success}`, failUrl: `${origin}${page}/${failure}` };
  const url = `${origin}${page}?${new URLSearchParams(returnUrls)}`;
  // The bill is spread first, so that its fields cannot replace the URLs or the status set here.
  world.payments[page] = { ...bill, ...returnUrls, url, status: 'open' };
  return url;
}

/** Payment provider for tariffs, orders and bookings. After a declined payment the user can try again. */
export function addPaymentRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  const find = ({ params }: FastifyRequest) =>
    sandbox.world.payments[`/pay/${(params as { id: string }).id}`] ??
    refuse(404, 'not_found', 'There is no such bill.');
  const getLanguage = ({ headers }: FastifyRequest) =>
    headers['accept-language']?.startsWith('ru') ? 'ru' : 'en';
  const html = 'text/html; charset=utf-8';

  app.get('/pay/:id', (request, reply) => {
    const payment = find(request);
    // A declined payment is drawn as open, otherwise the link for another attempt would lead back
    // to the same refusal.
    const step = payment.status === 'paid' ? 'paid' : 'open';
    return reply.type(html).send(drawPaymentPage(payment, step, getLanguage(request)));
  });
  app.get('/pay/:id/3ds/success', (request, reply) =>
    reply.type(html).send(drawPaymentPage(find(request), 'confirmed', getLanguage(request))),
  );
  // The marker in the URL is for the app. The page itself follows the stored status and does not
  // compare the marker.
  app.get('/pay/:id/:marker', (request, reply) => {
    const payment = find(request);
    return reply.type(html).send(drawPaymentPage(payment, payment.status, getLanguage(request)));
  });
  app.post('/pay/:id/:choice', (request, reply) => {
    const payment = find(request);
    // A second submission of a paid bill skips this block and only redirects, which keeps onPaid
    // to a single call.
    if (payment.status !== 'paid') {
      const isPaid = (request.params as { choice: string }).choice === 'pay';
      payment.status = isPaid ? 'paid' : 'declined';
      if (isPaid) payment.onPaid?.();
    }
    // Status 303 makes the browser load the result with GET, so reloading that page does not post
    // the choice again.
    return reply.redirect(payment.status === 'paid' ? payment.successUrl : payment.failUrl, 303);
  });

  app.get('/sandbox/payments', () => Object.values(sandbox.world.payments));
  app.post('/sandbox/payments', (request) => {
    const { world } = sandbox;
    const { bookingRequestId, ...terms } = readJson(request) as Partial<Bill> & { bookingRequestId?: string };
    const booking = world.bookings.find(({ record }) => record.bookingRequestId === bookingRequestId);
    // Without a matching booking the bill can still be paid, and only its own status changes.
    const onPaid = () => {
      if (booking) booking.request.status = 'paid';
    };
    // Fields of the request replace the defaults: { "amount": 500 } gives a bill of 500 roubles
    // titled "Предоплата".
    const bill = { title: 'Предоплата', amount: 10_000, onPaid, ...terms };
    return { url: openPayment({ world, origin: `${request.protocol}://${request.host}` }, bill) };
  });
}
