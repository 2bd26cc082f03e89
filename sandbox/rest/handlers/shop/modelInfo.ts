import { ShopModelInfoApi } from '@/api/shop/ShopModelInfoApi';

import { modelInfo } from '../../../data/stock/stockDetails';
import { handlersFor, openToGuests } from '../../routing/handler';

export const handlers = handlersFor(ShopModelInfoApi, {
  /** A model is known by the name that it is shown under. */
  shopModelInfoControllerFind: openToGuests(({ world, query }) =>
    world.stock.vehicles_models?.some(
      ({ data }) => (data.alternateName ?? data.name) === query.get('filter[modelName]'),
    )
      ? modelInfo
      : {},
  ),
});
