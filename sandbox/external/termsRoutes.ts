/*
 * Serves the terms of road assistance as PDF files written on request, where the slug in the path
 * selects the title and an unknown slug is refused with 404.
 */
import type { FastifyInstance } from 'fastify';

import { assistanceTerms } from '../data/service/roadAssistance';
import { refuse } from '../Refusal';
import { writePdf } from '../rest/writePdf';

/**
 * Shared by all the terms, so only the heading of the PDF differs between slugs.
 */
const clauses = [
  '1. The card is valid for one year from the day of its activation.',
  '2. Help comes at any hour: advice, repair on the spot, towing to the nearest dealer.',
  '3. Call the hot-line and name the number of the card or the VIN of the car.',
];

export function addTermsRoutes(app: FastifyInstance): void {
  app.get('/files/terms/:slug.pdf', (request, reply) => {
    const title = assistanceTerms.get((request.params as { slug: string }).slug);
    if (!title) refuse(404, 'not_found', 'There are no such terms.');
    return reply.type('application/pdf').send(writePdf(`${title}: terms`, clauses));
  });
}
