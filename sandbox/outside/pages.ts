/*
 * Serves the car paint page at its own address, and a placeholder titled after the address for
 * other paths below /pages/.
 */
import type { FastifyInstance } from 'fastify';

import { drawCarPaintPage } from './carPaintPage';

/** Websites that the app links to or shows in a web view. */
export function addPageRoutes(app: FastifyInstance): void {
  app.get('/pages/website/car-paint', (_request, reply) =>
    reply.type('text/html; charset=utf-8').send(drawCarPaintPage()),
  );
  app.get('/pages/*', (request, reply) => {
    const { '*': name = '' } = request.params as { '*'?: string };
    // Dropping all other characters keeps "<" and "&" out of the HTML. "legal/privacy-policy"
    // becomes "legal privacy policy".
    const title = name.replace(/[^\w/-]/g, '').replace(/[-/]+/g, ' ');
    return reply.type('text/html; charset=utf-8').send(`<!doctype html>
<html lang="en"><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font-family: sans-serif; margin: 24px"><h1>${title}</h1>
<p>In the released app this page belongs to a website of the brands.</p></body></html>`);
  });
}
