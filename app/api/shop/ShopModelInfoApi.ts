import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';

export interface ShopModelInfoResponse {
  /** Shown under the reduced price. */
  description?: string;
  /** Shown above the booking form. */
  checkoutInfo?: string;
  benefits?: ShopModelBenefit[];
}

export interface ShopModelBenefit {
  /** The value to send. */
  name: string;
  /** The text to show. */
  label: string;
  description?: string;
}

export class ShopModelInfoApi extends defineApi('ShopModelInfoApi', '/shop', {
  shopModelInfoControllerFind: op<
    [filterModelName: string, filterYear?: string | number],
    ShopModelInfoResponse
  >('GET', '/v1/model-info', [query('filter[year]'), query('filter[modelName]', 'required')]),
}) {}
