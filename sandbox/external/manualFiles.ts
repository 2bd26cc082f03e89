/*
 * Serves owner's manuals as PDF files that are built on request, and lets a control request
 * publish a new edition. Both routes work on the same objects in sandbox.world.manuals, so a
 * download after publishing prints the raised edition number. The file id is computed from the
 * manual each time and stored nowhere here.
 */
import type { FastifyInstance } from 'fastify';
import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';

import { getManualFileId } from '../data/service/manuals';
import { readJson } from '../http/body';
import { refuse } from '../Refusal';
import { findOrRefuse } from '../rest/findOrRefuse';
import { writePdf } from '../rest/writePdf';
import type { Sandbox } from '../Sandbox';

const PIECES = 10;
const PAUSE_MS = 150;

/** Sends slowly, so that a progress indicator is visible. */
async function* trickle(bytes: Uint8Array) {
  // Rounding up keeps the number of pieces at ten or fewer: 1005 bytes give nine pieces of 101 and
  // one of 96.
  const size = Math.ceil(bytes.length / PIECES);
  for (let start = 0; start < bytes.length; start += size) {
    yield bytes.subarray(start, start + size);
    // With ref: false a pending pause does not keep the process alive after the server has closed.
    await wait(PAUSE_MS, undefined, { ref: false });
  }
}

/** Downloads of manuals, and the control route that publishes a new file. */
export function addManualFileRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  app.get('/downloads/:fileId.pdf', (request, reply) => {
    const { fileId } = request.params as { fileId: string };
    const manual =
      sandbox.world.manuals.find((known) => getManualFileId(known) === fileId) ??
      refuse(404, 'not_found', 'There is no such file.');
    const pdf = writePdf("Owner's manual", [
      `Edition ${manual.edition}`,
      '',
      ...manual.sections.map(({ id, parentId }) => (parentId ? `    ${id}` : id)),
    ]);
    // Without this header the client cannot know the total size, so both kinds of progress display
    // can be tried.
    if (manual.tellsLength) reply.header('content-length', pdf.length);
    return reply.type('application/pdf').send(Readable.from(trickle(pdf)));
  });

  app.post('/sandbox/manuals', async (request) => {
    const manual = findOrRefuse(sandbox.world.manuals, readJson(request).id);
    manual.edition += 1;
    manual.publishedAt = new Date().toISOString();
    return { fileId: getManualFileId(manual) };
  });
}
