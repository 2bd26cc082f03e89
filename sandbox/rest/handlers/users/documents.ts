/*
 * Stores users' documents with their photos, optionally tied to a car. Listing, reading and
 * deleting start from listDocuments, which narrows the shared list to the caller. Creation checks
 * the fields, the car and the files in turn, and writes only after all of them pass.
 */
import { randomUUID } from 'node:crypto';

import type { UserDocumentCreateDto } from '@/api/users/documentRecords';
import { UserDocumentTypeEnum } from '@/api/users/enumerations';
import { UserDocumentsApi } from '@/api/users/UserDocumentsApi';

import { toDocumentPhoto } from '../../../data/userDocuments';
import { refuse } from '../../../Refusal';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { listOwn } from '../../listOwn';
import { handlersFor, paginate, type RestCall } from '../../routing/handler';

const listDocuments = (call: RestCall) => listOwn(call, call.world.userDocuments);

export const handlers = handlersFor(UserDocumentsApi, {
  userDocumentControllerFindMany: (call) => {
    const carId = call.query.get('filter[carId]');
    return paginate(
      listDocuments(call).filter((document) => !carId || document.carId === carId),
      call.query,
    );
  },
  userDocumentControllerFind: (call) => findOrRefuse(listDocuments(call), call.params.id),
  userDocumentControllerCreate: ({ world, body, requireUser }) => {
    const userId = requireUser().id;
    const { type, name, value, carId, files } = readRecord<UserDocumentCreateDto>(body);
    if (!type || !Object.values(UserDocumentTypeEnum).includes(type) || !name || !value || !files?.length) {
      refuse(400, 'bad_request', 'A type, a number, a name and a photo are expected.');
    }
    // Leaving carId out makes a document without a car. A null is not the same: it is looked up
    // like an id and must match one of the user's cars.
    if (carId !== undefined && !world.cars.some((car) => car.backendId === carId && car.ownerId === userId)) {
      refuse(400, 'bad_request', 'The user has no such car.');
    }
    // One unknown file or one without an image refuses the whole document, because the photos are
    // resolved before anything is stored.
    const images = files.map((id) => {
      const { image } = findOrRefuse(world.uploads, id);
      return image
        ? toDocumentPhoto(id, 'jpg', image)
        : refuse(400, 'bad_request', 'The file is not a picture.');
    });
    world.userDocuments.unshift({ id: randomUUID(), userId, type, name, value, carId, images });
  },
  userDocumentControllerDelete: (call) => {
    const document = findOrRefuse(listDocuments(call), call.params.id);
    // Comparison is by identity, so listDocuments must hand out the stored objects themselves;
    // with copies nothing would be removed.
    call.world.userDocuments = call.world.userDocuments.filter((other) => other !== document);
  },
});
