import { useQuery } from '@tanstack/react-query';

import { getGarageBaseQueryKey } from '@/features/cars/dealerSystem/queries';
import { ContentDataApi } from '@/services/backend/registry/content';
import { readRecord } from '@/services/query/responses';

/** The shop category that contains the units. */
interface BuyContent {
  rootCategoryId?: number | string;
  /** Product name to filter by. */
  name?: string;
}

export const useBuyTelematicsQuery = () =>
  useQuery({
    queryKey: [...getGarageBaseQueryKey(), 'telematics', 'buy'],
    queryFn: async () => {
      const { data } = readRecord(await ContentDataApi.contentDataControllerFind('BuyTelematics'));
      return readRecord<BuyContent>({ data: JSON.parse(data) });
    },
  });
