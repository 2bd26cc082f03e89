/*
 * Declares the requests that create, read, list, change and delete the user's documents. Creating
 * sends ids of uploaded pictures, not the files, so the upload has to be finished first. The list
 * can be narrowed to one car by the car's id.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { UserDocumentCreateDto, UserDocumentResponse } from './documentRecords';

/**
 * The update body is an open record, so the compiler does not check its field names as it does for
 * the create body.
 */
export class UserDocumentsApi extends defineApi('UserDocumentsApi', '/users', {
  userDocumentControllerCreate: op<[userDocumentCreateDto: UserDocumentCreateDto]>(
    'POST',
    '/v1/documents',
    [json('userDocumentCreateDto', 'required')],
    'secured',
  ),
  userDocumentControllerDelete: op<[id: string]>('DELETE', '/v1/documents/{id}', [], 'secured'),
  userDocumentControllerFind: op<[id: string], UserDocumentResponse>(
    'GET',
    '/v1/documents/{id}',
    [],
    'secured',
  ),
  userDocumentControllerFindMany: op<
    [pageTake?: number, pageSkip?: number, filterCarId?: string],
    PagedListResponse<UserDocumentResponse>
  >('GET', '/v1/documents', [query('page[take]'), query('page[skip]'), query('filter[carId]')], 'secured'),
  userDocumentControllerUpdate: op<[id: string, userDocumentUpdateDto: Record<string, unknown>]>(
    'PATCH',
    '/v1/documents/{id}',
    [json('userDocumentUpdateDto', 'required')],
    'secured',
  ),
}) {}
