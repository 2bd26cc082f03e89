import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';

export class FAQApi extends defineApi('FAQApi', '/garage', {
  v1FaqGet: op<[setId: number]>('GET', '/v1/Faq', [query('setId', 'required')]),
}) {}
