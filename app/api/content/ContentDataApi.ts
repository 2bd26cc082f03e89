import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';

export interface ContentDataResponse {
  /** JSON text; its shape depends on the block's name. */
  data: string;
}

/** Named blocks of content. */
export class ContentDataApi extends defineApi('ContentDataApi', '/content', {
  contentDataControllerFind: op<[name: string], ContentDataResponse>('GET', '/v1/data', [
    query('name', 'required'),
  ]),
}) {}
