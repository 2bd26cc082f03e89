import { useQuery } from '@tanstack/react-query';

import type { TopDealerResponse, TopDealersPeriodResponse } from '@/api/content/TopDealersApi';
import { TopDealersApi } from '@/services/backend/registry/content';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readPage } from '@/services/query/responses';
import { getDatePeriod } from '@/ui/text/formats';

/** Each record is a period with its dealers. */
const MAX_RECORDS = 10;

/** The keys are brand names in upper case. */
export type TopDealersByBrand = Map<string, { period: string; dealers: TopDealerResponse[] }>;

/** For each brand, uses the first record with dealers, or the last one if none has any. */
export function groupTopDealers(records: readonly TopDealersPeriodResponse[]): TopDealersByBrand | null {
  if (!records.length) return null;
  const byBrand: TopDealersByBrand = new Map();
  for (const { brand, dateFrom, dateUntil, dealers } of records) {
    const key = String(brand ?? '').toUpperCase();
    if (!key || byBrand.get(key)?.dealers.length) continue;
    byBrand.set(key, { period: getDatePeriod(dateFrom, dateUntil), dealers: dealers?.filter(Boolean) ?? [] });
  }
  return byBrand;
}

export const useTopDealersQuery = (isLast = false, options: QueryOverrides<TopDealersByBrand | null> = {}) =>
  useQuery({
    queryKey: ['arvel', 'top-dealers', isLast],
    queryFn: async () =>
      groupTopDealers(
        readPage(await TopDealersApi.topDealersListControllerFindMany(MAX_RECORDS, 0, isLast)).data,
      ),
    ...options,
  });
