import { useQuery } from '@tanstack/react-query';
import axios from 'axios';

import { REQUEST_TIMEOUT_MS } from '@/services/backend/steps/timeLimits';
import { buildConfig } from '@/services/config/buildConfig';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readRecord } from '@/services/query/responses';

export interface AddressSuggestion {
  city: string;
  /** The full address. Also used as its id. */
  full: string;
  street: string;
  house: string;
}

interface FoundAddress {
  value: string;
  data?: Partial<Record<'city' | 'settlement_with_type' | 'street' | 'house', string | null>>;
}

/** A third-party service: use plain axios, which sends neither the app's headers nor the user's token. */
async function fetchSuggestions(query: string, language: string): Promise<AddressSuggestion[]> {
  const house = { value: 'house' };
  const response = await axios.post<{ suggestions: FoundAddress[] }>(
    buildConfig.REACT_DADATA_API_URL,
    { query, language, from_bound: house, to_bound: house, locations: { country_iso_code: '*' } },
    {
      headers: {
        'Content-Type': 'application/json',
        Accept: 'application/json',
        Authorization: `Token ${buildConfig.REACT_DADATA_TOKEN}`,
      },
      timeout: REQUEST_TIMEOUT_MS,
    },
  );
  return readList({ ...response, data: readRecord(response).suggestions })
    .filter(({ value }, index, all) => all.findIndex((other) => other.value === value) === index)
    .map(({ value, data }) => ({
      city: data?.city || data?.settlement_with_type || '',
      full: value,
      street: data?.street ?? '',
      house: data?.house ?? '',
    }));
}

export const useAddressQuery = (
  text: string | undefined,
  language: string,
  options?: QueryOverrides<AddressSuggestion[]>,
) =>
  useQuery({
    queryKey: ['address', text ?? 'temp', language],
    queryFn: async () => (text ? fetchSuggestions(text, language) : []),
    ...options,
  });
