/*
 * Serves one shared list of car features, or an empty page when none of the requested stock
 * versions exists.
 */
import { CarFeaturesApi } from '@/api/content/CarFeaturesApi';

import { carFeatures } from '../../../data/stock/stockDetails';
import { handlersFor, openToGuests, paginate } from '../../routing/handler';

export const handlers = handlersFor(CarFeaturesApi, {
  /** All versions in stock have the same features. */
  carFeatureControllerFindMany: openToGuests(({ world, query }) => {
    const wanted = query.getAll('filter[versionStockIds][]');
    // One known id among several is enough. Without a vehicles_versions table the result is
    // undefined, which counts as unknown.
    const isKnown =
      wanted.length === 0 || world.stock.vehicles_versions?.some(({ id }) => wanted.includes(id));
    return paginate(isKnown ? carFeatures : [], query);
  }),
});
