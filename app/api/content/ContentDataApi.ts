import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';

export interface ContentDataResponse {
  /** JSON text. Its format depends on the name of the block. */
  data: string;
}

export class ContentDataApi extends defineApi('ContentDataApi', '/content', {
  contentDataControllerFind: op<[name: string], ContentDataResponse>('GET', '/v1/data', [
    query('name', 'required'),
  ]),
}) {}
