import { useQuery } from '@tanstack/react-query';

import { ContentDataApi } from '@/services/backend/registry/content';
import { UserCarsApi } from '@/services/backend/registry/users';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readRecord } from '@/services/query/responses';

const STAYS_FRESH = 15 * 60_000;

export interface ConciergeStep {
  title: string;
  description: string;
}

interface ConciergeContent {
  list: ConciergeStep[];
  phone: string;
}

const toText = (value: unknown) => (typeof value === 'string' ? value : '');

/** The JSON is edited by hand in the CMS, so check the type of every field. */
export function parseConciergeContent(json: string): ConciergeContent | null {
  const content = JSON.parse(json) as Partial<ConciergeContent> | null;
  if (!content) return null;
  const steps = Array.isArray(content.list) ? content.list.filter(Boolean) : [];
  return {
    list: steps.map(({ title, description }) => ({ title: toText(title), description: toText(description) })),
    phone: toText(content.phone).trim(),
  };
}

export const useCarConciergeQueryKey = () => ['car-concierge', 'list'] as const;

export const useCarConciergeContentQuery = (options?: QueryOverrides<ConciergeContent | null>) =>
  useQuery({
    queryKey: useCarConciergeQueryKey(),
    queryFn: async () =>
      parseConciergeContent(readRecord(await ContentDataApi.contentDataControllerFind('carConcierge')).data),
    staleTime: STAYS_FRESH,
    ...options,
  });

/** Any error, also offline, means "not available". */
export const useCarConciergeAvailabilityQuery = (options?: QueryOverrides<boolean>) =>
  useQuery({
    queryKey: ['car-concierge', 'availability'],
    queryFn: () =>
      UserCarsApi.userCarControllerCheckCardForConcierge().then(
        () => true,
        () => false,
      ),
    staleTime: STAYS_FRESH,
    networkMode: 'always',
    ...options,
  });
