/*
 * Keeps uploaded files in memory and serves them again, along with document photos and a small
 * PDF. An upload is split in two: its record goes into `world.uploads`, and its bytes into a
 * WeakMap under that same record object. The image routes look up the record by id and reach the
 * bytes through it.
 */
import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

import type { FileResponse } from '@/api/files/FilesApi';

import { sendInRanges } from '../http/ranges';
import { ORIGIN } from '../pictures/pictures';
import { readImageSize } from '../pictures/readImageSize';
import { Refusal, refuseUnauthorized } from '../Refusal';
import type { Sandbox } from '../Sandbox';
import { writePdf } from './writePdf';

/** The uploaded bytes. A WeakMap, so that a reset, which removes the records, frees them too. */
const contents = new WeakMap<object, Uint8Array>();

/** Saves a file. Its URLs work until the sandbox is reset. */
export async function receiveUpload({ world }: Sandbox, file: File): Promise<FileResponse> {
  const id = randomUUID();
  const bytes = new Uint8Array(await file.arrayBuffer());
  // Without a readable size the record gets `image: null`, whatever type the client declared.
  const size = readImageSize(bytes);
  const fullUrl = `${ORIGIN}/images/uploads/${id}`;
  const record: FileResponse = {
    id,
    fullUrl,
    mimetype: file.type,
    image: size ? { fullUrlOriginal: fullUrl, ...size } : null,
    video: file.type.startsWith('video/') ? { fullUrlOriginal: fullUrl, preview: null } : null,
  };
  // The key is the object itself, so the identical object must go into `world.uploads`. A copy
  // would find no bytes.
  contents.set(record, bytes);
  world.uploads.push(record);
  return record;
}

/** Replaces the photos of the seeded documents. */
const DRAWN_PAPER = `<svg xmlns="http://www.w3.org/2000/svg" width="860" height="540">
<rect width="860" height="540" rx="36" fill="#F7DDE3"/><rect width="860" height="110" rx="36" fill="#E7A9B8"/>
<rect x="56" y="160" width="220" height="300" rx="18" fill="#FFF"/>
<path d="M330 190H790M330 270H700M330 350H760M330 430H600" stroke="#C98B9B" stroke-width="26" stroke-linecap="round"/></svg>`;

export function addUploadRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  app.get('/files/documents/referral-terms.pdf', (_, reply) => {
    const terms = writePdf('Referral program', [
      'Book a car with a code of an owner.',
      'The owner gets bonuses once the car is delivered.',
    ]);
    return reply.type('application/pdf').send(Buffer.from(terms));
  });
  // Searches the documents of all users, so the caller has to compare `userId` itself.
  const findDocument = (photoId?: string) =>
    sandbox.world.userDocuments.find(({ images }) => images.some(({ id }) => id === photoId));

  app.get('/images/documents/:name', async (request, reply) => {
    // Drops the file extension: `ab12.jpg` gives `ab12`.
    const [id] = (request.params as { name: string }).name.split('.');
    const user = (await sandbox.findBearer(request)) ?? refuseUnauthorized();
    // An unknown photo yields undefined, which never equals a user id. It therefore gets the same
    // 404 as a photo of another user.
    if (findDocument(id)?.userId !== user.id)
      throw new Refusal(404, { message: 'No document has this photo' });
    const record = sandbox.world.uploads.find((upload) => upload.id === id);
    return record
      ? reply.type(record.mimetype).send(contents.get(record))
      : reply.type('image/svg+xml').send(DRAWN_PAPER);
  });
  app.get('/images/uploads/:id', (request, reply) => {
    const { id } = request.params as { id: string };
    const record = sandbox.world.uploads.find((upload) => upload.id === id);
    // A photo that belongs to a document is refused here whoever asks, since this route does not
    // look up a user. The documents route serves it to its owner.
    if (findDocument(id)) refuseUnauthorized();
    const bytes = record && contents.get(record);
    // An empty upload still passes, because a `Uint8Array` of length 0 is truthy.
    if (!bytes) throw new Refusal(404, { message: 'No such file was uploaded' });
    return sendInRanges(request, reply.type(record.mimetype), bytes);
  });
}
