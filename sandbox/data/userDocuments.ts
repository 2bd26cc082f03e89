/*
 * Holds the owner's two seeded documents and builds the picture records for their photos.
 */
import type { UserDocumentResponse } from '@/api/users/documentRecords';
import type { StoredPictureResponse } from '@/api/users/StoredPictureResponse';

import { OWNER_ID } from './users';
import { ORIGIN } from '../pictures/pictures';

/**
 * Only a document that concerns a car has `carId`; the driving licence goes without it.
 */
export type UserDocument = UserDocumentResponse & { userId: string; value: string; carId?: string };

/** The URL of the photo works only for its owner. */
export function toDocumentPhoto(
  id: string,
  extension: string,
  { width, height } = { width: 860, height: 540 },
): StoredPictureResponse {
  // `sts-front` with `svg` gives `/documents/sts-front.svg`, and the full URL puts the origin and
  // `/images` before it. The size is copied, not measured, so pass both numbers when a photo is
  // not 860 by 540.
  const original = `/documents/${id}.${extension}`;
  return { id, image: { original, fullUrlOriginal: `${ORIGIN}/images${original}`, width, height } };
}

export const userDocuments: UserDocument[] = [
  {
    id: 'document-sts',
    userId: OWNER_ID,
    type: 'sts',
    name: 'Свидетельство X12',
    value: '99 00 000101',
    carId: '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0101',
    images: [toDocumentPhoto('sts-front', 'svg'), toDocumentPhoto('sts-back', 'svg')],
  },
  {
    id: 'document-licence',
    userId: OWNER_ID,
    type: 'license_driver',
    name: 'Мои права',
    value: '99 00 000001',
    images: [toDocumentPhoto('licence-front', 'svg')],
  },
];
