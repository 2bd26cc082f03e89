/*
 * Stores uploaded files and later changes the framing of their images. Both handlers merge framing
 * fields into the upload's image record and skip uploads that have none.
 */
import { FilesApi, type FilesUpdateResizeFieldsDto } from '@/api/files/FilesApi';

import { refuse } from '../../Refusal';
import { findOrRefuse, readRecord } from '../findOrRefuse';
import { handlersFor } from '../routing/handler';
import { receiveUpload } from '../uploads';

export const handlers = handlersFor(FilesApi, {
  fileControllerCreate: async ({ form, sandbox }) => {
    const file = form.get('file');
    // form.get gives a string for a plain text field, so the instanceof check rejects that as well
    // as a missing file.
    if (!(file instanceof File) || !form.get('path')) {
      return refuse(400, 'bad_request', 'A file and its path are expected.');
    }
    const record = await receiveUpload(sandbox, file);
    for (const key of ['aspectRatio', 'resizeMode']) {
      // Only fields present in the form are copied; otherwise the image keeps what receiveUpload
      // gave it.
      if (record.image && form.has(key)) Object.assign(record.image, { [key]: form.get(key) });
    }
    return record;
  },
  fileControllerUpdateResizeFields: ({ body, world }) => {
    // Everything except the id is merged, and a field that is not sent keeps its value.
    for (const { id, ...framing } of readRecord<FilesUpdateResizeFieldsDto>(body).data ?? []) {
      const { image } = findOrRefuse(world.uploads, id);
      if (image) Object.assign(image, framing);
    }
  },
});
