/*
 * Describes the endpoints for publications: one by id, a paged list filtered by type and tags, and
 * an import from a file. The reads share one record type, while the import is marked `secured` and
 * names no response type.
 */
import { defineApi } from '@/api/client/defineApi';
import type { FormFile } from '@/api/client/formFields';
import { form, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { PublicationControllerFindManyFilterTypeEnum } from './enumerations';
import type { PublicationResponse } from './publicationRecords';

/**
 * `filterType` takes one value such as `'offer'`, but `filterTags` takes an array. The import
 * sends its file as a form field, not as JSON.
 */
export class PublicationsApi extends defineApi('PublicationsApi', '/content', {
  publicationControllerFind: op<[id: string], PublicationResponse>('GET', '/v1/publications/{id}'),
  publicationControllerFindMany: op<
    [
      pageTake?: number,
      pageSkip?: number,
      filterType?: PublicationControllerFindManyFilterTypeEnum,
      filterTags?: string[],
    ],
    PagedListResponse<PublicationResponse>
  >('GET', '/v1/publications', [
    query('page[take]'),
    query('page[skip]'),
    query('filter[type]'),
    query('filter[tags][]'),
  ]),
  publicationControllerImport: op<[file: FormFile]>(
    'POST',
    '/v1/publications/import',
    [form('file', 'required')],
    'secured',
  ),
}) {}
