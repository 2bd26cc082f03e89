import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

import type { FileResponse } from '@/api/files/FilesApi';

import { sendInRanges } from '../http/ranges';
import { ORIGIN } from '../pictures/pictures';
import { readImageSize } from '../pictures/readImageSize';
import { Refusal } from '../Refusal';
import type { Sandbox } from '../Sandbox';
import { writePdf } from './writePdf';

/** What was sent, for as long as the world holds the record. */
const contents = new WeakMap<object, Uint8Array>();

/** The record of a new file. Its content can be had at the record's addresses until the sandbox is reset. */
export async function receiveUpload({ world }: Sandbox, file: File): Promise<FileResponse> {
  const id = randomUUID();
  const bytes = new Uint8Array(await file.arrayBuffer());
  const size = readImageSize(bytes);
  const fullUrl = `${ORIGIN}/images/uploads/${id}`;
  const record: FileResponse = {
    id,
    fullUrl,
    mimetype: file.type,
    image: size ? { fullUrlOriginal: fullUrl, ...size } : null,
    video: file.type.startsWith('video/') ? { fullUrlOriginal: fullUrl, preview: null } : null,
  };
  contents.set(record, bytes);
  world.uploads.push(record);
  return record;
}

export function addUploadRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  app.get('/files/documents/referral-terms.pdf', (_, reply) => {
    const terms = writePdf('Referral program', [
      'Book a car with a code of an owner.',
      'The owner gets bonuses once the car is delivered.',
    ]);
    return reply.type('application/pdf').send(Buffer.from(terms));
  });
  app.get('/images/uploads/:id', (request, reply) => {
    const { id } = request.params as { id: string };
    const record = sandbox.world.uploads.find((upload) => upload.id === id);
    const bytes = record && contents.get(record);
    if (!bytes) throw new Refusal(404, { message: 'No such file was uploaded' });
    return sendInRanges(request, reply.type(record.mimetype), bytes);
  });
}
