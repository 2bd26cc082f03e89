/*
 * Loads marketing information and the media it refers to, and turns both lists into records for
 * lookup by id. The list comes first: `getMediaReferencesGenerator` collects the references from
 * it, and the second query exchanges them for media items. The keys share one prefix, so the list,
 * the media and single items can be invalidated together.
 */
import { useQuery, queryOptions } from '@tanstack/react-query';

import type { ReferenceToFind } from '@/api/client/defineCollectionApi';
import type { CollectionItem } from '@/api/client/responses';
import type { StockMarketingInfo, StockMedia } from '@/api/stock/vehicleRecords';
import { RudeMarketingApi } from '@/services/backend/registry/stock';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readCollection } from '@/services/query/responses';

import {
  HALF_HOUR,
  QUARTER_HOUR,
  WHOLE_COLLECTION,
  readItem,
  readItems,
  toReferenceToFind,
} from './collections';
import { stockKeysEnum } from './keys';

const { marketingDetail } = stockKeysEnum;

/**
 * The values are the ids of the marketing parameters and are what gets compared, so they must not
 * be adapted to the names.
 */
export enum RudeMarketingParamKeyEnum {
  BodyType = 'positioning',
  Consumption = 'consumption',
  Power = 'power',
  Speed = 'racing',
}

/** The keys are model ids. */
type MarketingRecord = Record<string, CollectionItem<StockMarketingInfo>>;
/**
 * The keys are the ids of the media items.
 */
type MediaById = Record<string, CollectionItem<StockMedia>>;

export const useRudeMarketingInfoListQuery = (options?: QueryOverrides<MarketingRecord>) =>
  useQuery({
    queryKey: [marketingDetail],
    queryFn: async (): Promise<MarketingRecord> => {
      const { items } = readCollection(
        await RudeMarketingApi.contentListVehiclesMarketingInfo(WHOLE_COLLECTION),
      );
      // One item can be for several models and is then stored under each id: an item for 12 and 14
      // gives two keys with the same object. Items without data or models are left out. If two
      // items name the same model, the later one wins.
      return Object.fromEntries(items.flatMap((item) => (item.data?.for ?? []).map(({ id }) => [id, item])));
    },
    staleTime: QUARTER_HOUR,
    ...options,
  });

export const useRudeMarketingReferencesQuery = (
  references: ReferenceToFind[] | undefined,
  options?: QueryOverrides<MediaById>,
) =>
  useQuery({
    queryKey: [marketingDetail, 'references', references],
    // The references are part of the key, so a changed marketing list loads its media anew.
    // Repeated items end up under one key.
    queryFn: async (): Promise<MediaById> => {
      const response = await RudeMarketingApi.contentReferencesVehiclesMarketingInfo({
        data: references ?? [],
      });
      return Object.fromEntries(readItems<StockMedia>(response).map((item) => [item.id, item]));
    },
    staleTime: HALF_HOUR,
    enabled: !!references,
    ...options,
  });

/**
 * Takes the id of the marketing item, not the model id that serves as key in the list.
 */
export const getStockehiclesMarketingInfoByIdQueryOptions = (id: string) =>
  queryOptions({
    queryKey: [marketingDetail, id],
    queryFn: async () => readItem(await RudeMarketingApi.contentGetVehiclesMarketingInfo(id)),
  });

/**
 * An item stored for two models is visited twice, so its references repeat. `data` needs no check
 * here, because the list query stores only items that have it.
 */
export function* getMediaReferencesGenerator(record: MarketingRecord = {}): Generator<ReferenceToFind, void> {
  for (const { data } of Object.values(record)) yield* (data.media ?? []).map(toReferenceToFind);
}
