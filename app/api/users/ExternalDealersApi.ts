import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';

export interface ExternalDealerWorkDay {
  begin?: string | null;
  end?: string | null;
  /** "1" on a day off. The times are then meaningless. */
  is_day_off?: string | null;
}

export interface ExternalDealerResponse {
  id: string;
  /** Id of the dealer in the dealer system, as text. */
  code: string;
  name?: string | null;
  marketingName?: string | null;
  englishName?: string | null;
  address?: string | null;
  lat?: number | null;
  lng?: number | null;
  /** `name` is the brand code as text. */
  brands?: { name?: string | null }[] | null;
  phone?: string | null;
  email?: string | null;
  website?: string | null;
  /** The first day is Monday. */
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
