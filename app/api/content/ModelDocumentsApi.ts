/*
 * Describes the endpoints that create, delete, read and list model documents. No operation here
 * names a response type, and the create body is an open record, so callers get no field checks
 * from these declarations.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

/**
 * The three filters whose keys end in `[]` take string arrays, even for a single value.
 */
export class ModelDocumentsApi extends defineApi('ModelDocumentsApi', '/content', {
  modelDocumentControllerCreate: op<[createModelDocumentDto: Record<string, unknown>]>(
    'POST',
    '/v1/model-documents',
    [json('createModelDocumentDto', 'required')],
    'secured',
  ),
  modelDocumentControllerDelete: op<[id: string]>('DELETE', '/v1/model-documents/{id}', [], 'secured'),
  modelDocumentControllerFind: op<[id: string]>('GET', '/v1/model-documents/{id}'),
  modelDocumentControllerFindMany: op<
    [
      pageTake?: number,
      pageSkip?: number,
      filterModelGarageIds?: string[],
      filterModelStockIds?: string[],
      filterSlug?: string[],
    ]
  >('GET', '/v1/model-documents', [
    query('page[take]'),
    query('page[skip]'),
    query('filter[modelGarageIds][]'),
    query('filter[modelStockIds][]'),
    query('filter[slug][]'),
  ]),
}) {}
