/*
 * Describes the reads of publication tags: one tag by id, or a page of tags. Both use the same
 * record that publications carry in their `tags` field.
 */
import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { PublicationTagResponse } from './publicationRecords';

/**
 * To skip records without setting a page size, pass `undefined` first.
 */
export class PublicationTagsApi extends defineApi('PublicationTagsApi', '/content', {
  publicationTagControllerFind: op<[id: string], PublicationTagResponse>('GET', '/v1/publication-tags/{id}'),
  publicationTagControllerFindMany: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<PublicationTagResponse>
  >('GET', '/v1/publication-tags', [query('page[take]'), query('page[skip]')]),
}) {}
