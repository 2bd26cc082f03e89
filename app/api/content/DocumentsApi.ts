/*
 * Describes the document endpoints of the content service: create, delete, read by id or slug, and
 * a paged list. The two writes are marked `secured`, and the create body is an open record, so the
 * compiler checks none of its fields.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { DocumentResponse } from './documentRecords';

/**
 * Tuple labels exist only in the types, so the order of each parameter list has to match its
 * tuple.
 */
export class DocumentsApi extends defineApi('DocumentsApi', '/content', {
  documentControllerCreate: op<[createDocumentDto: Record<string, unknown>]>(
    'POST',
    '/v1/documents',
    [json('createDocumentDto', 'required')],
    'secured',
  ),
  documentControllerDelete: op<[id: string]>('DELETE', '/v1/documents/{id}', [], 'secured'),
  documentControllerFind: op<[id: string], DocumentResponse>('GET', '/v1/documents/{id}'),
  documentControllerFindBySlug: op<[slug: string], DocumentResponse>('GET', '/v1/documents/by-slug/{slug}'),
  documentControllerFindMany: op<
    [pageTake?: number, pageSkip?: number, filterSlug?: string[]],
    PagedListResponse<DocumentResponse>
  >('GET', '/v1/documents', [query('page[take]'), query('page[skip]'), query('filter[slug][]')]),
}) {}
