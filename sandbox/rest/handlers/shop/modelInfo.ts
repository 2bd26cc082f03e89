/*
 * Answers with the same modelInfo record for each model found in the stock, and with an empty
 * object when the name is unknown or absent.
 */
import { ShopModelInfoApi } from '@/api/shop/ShopModelInfoApi';

import { modelInfo } from '../../../data/stock/stockDetails';
import { handlersFor, openToGuests } from '../../routing/handler';

export const handlers = handlersFor(ShopModelInfoApi, {
  /** The model is found by its displayed name. */
  shopModelInfoControllerFind: openToGuests(({ world, query }) =>
    world.stock.vehicles_models?.some(
      ({ data }) => (data.alternateName ?? data.name) === query.get('filter[modelName]'),
    )
      ? modelInfo
      : {},
  ),
});
