/*
 * Joins the paged list of models with brands, marketing data and media, which come from separate
 * queries. The brands must load first, because the models are filtered by them, and the media
 * request is built from the marketing list. The joined entries are computed on each render from
 * what these queries hold.
 */
import { useQueryClient } from '@tanstack/react-query';

import type { CollectionItem } from '@/api/client/responses';
import type { StockMarketingInfo, StockMedia, StockModel } from '@/api/stock/vehicleRecords';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { getModelName } from '../car/carFacts';
import { getPageItems } from '../queries/collections';
import { itemsCountPerPage, useStockModelsInfiniteQuery } from '../queries/listQueries';
import {
  getMediaReferencesGenerator,
  useRudeMarketingInfoListQuery,
  useRudeMarketingReferencesQuery,
} from '../queries/marketingQueries';
import { type StockBrand, useRudeBrandsQuery } from '../queries/referenceQueries';
import { refetchFailed } from '../queries/refetchFailed';

/**
 * Names are compared exactly, so "X12 NEW" and "X12" have separate places, first and last.
 */
const MODEL_ORDER = ['X12 NEW', 'X14', 'X14 GT', 'Y23', 'Y25', 'X12'];

export interface ModelEntry extends StockModel {
  marketingInfo?: CollectionItem<StockMarketingInfo>;
  brandReference?: StockBrand;
  mediaReferences: CollectionItem<StockMedia>[];
}

function getRank(model: StockModel): number {
  // An unknown name gives -1, which would sort before the first one. It gets 6 instead, the length
  // of the list, and comes last.
  const rank = MODEL_ORDER.indexOf(getModelName(model) ?? '');
  return rank < 0 ? MODEL_ORDER.length : rank;
}

/** The models of the app's brands with their marketing data, in the order of the screen. */
export function useStockModels() {
  const client = useQueryClient();
  const brands = useRudeBrandsQuery();
  const models = usePagedList(
    useStockModelsInfiniteQuery(brands.data, itemsCountPerPage, { enabled: !!brands.data }),
    getPageItems<StockModel>,
  );
  const marketing = useRudeMarketingInfoListQuery();
  // Undefined until the marketing list has loaded, which keeps the media query disabled.
  const media = useRudeMarketingReferencesQuery(
    marketing.data && [...getMediaReferencesGenerator(marketing.data)],
  );

  const extend = ({ id, data }: CollectionItem<StockModel>): CollectionItem<ModelEntry> => {
    // The marketing record is keyed by model id, so one lookup is enough. Media that were not
    // found are skipped below.
    const marketingInfo = marketing.data?.[id];
    const mediaReferences = (marketingInfo?.data.media ?? []).flatMap(
      (reference) => media.data?.[reference.id] ?? [],
    );
    return {
      id,
      data: { ...data, marketingInfo, mediaReferences, brandReference: brands.data?.[data.brand?.id] },
    };
  };

  // `entries` stays empty until the media arrive. The sort covers all loaded pages, so a later
  // page can put a model above those already shown.
  return {
    models,
    needs: [brands, marketing, media],
    entries: media.data ? models.items.map(extend).sort((a, b) => getRank(a.data) - getRank(b.data)) : [],
    // Refreshes the models only if they have loaded before. `refetchFailed` runs in both cases.
    refresh: () => Promise.all([!!models.data && models.refresh(), refetchFailed(client)]),
  };
}
