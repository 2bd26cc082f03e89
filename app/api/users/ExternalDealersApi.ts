import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';

export interface ExternalDealerWorkDay {
  begin?: string | null;
  end?: string | null;
  /** "1" on a day off, whatever the times say. */
  is_day_off?: string | null;
}

export interface ExternalDealerResponse {
  id: string;
  /** The dealer system's id of the dealer point, as digits. */
  code: string;
  name?: string | null;
  marketingName?: string | null;
  englishName?: string | null;
  address?: string | null;
  lat?: number | null;
  lng?: number | null;
  /** `name` is the brand code as digits. */
  brands?: { name?: string | null }[] | null;
  phone?: string | null;
  email?: string | null;
  website?: string | null;
  /** From Monday on. */
  workTime?: ExternalDealerWorkDay[] | null;
}

export class ExternalDealersApi extends defineApi('ExternalDealersApi', '/users', {
  externalDealerControllerFindAllExternalDealers: op<
    [filterExternalId?: string | number, filterId?: string, filterBrandId?: string | number],
    ExternalDealerResponse[]
  >('GET', '/v1/external/dealers', [
    query('filter[externalId]'),
    query('filter[id]'),
    query('filter[brandId]'),
  ]),
}) {}
