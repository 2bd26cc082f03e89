import { DefaultApi } from '@/api/sales/DefaultApi';

import { brandCodes, isBrandWord } from '../../data/brands';
import { carModels } from '../../data/carModels';
import { handlersFor } from '../handler';

export const handlers = handlersFor(DefaultApi, {
  v1GetInfoGetCarModelListForTestdriveGet: ({ query }) => {
    const word = query.get('brand');
    const brandId = brandCodes[isBrandWord(word) ? word : 'arvel'];
    return carModels
      .filter((model) => model.brandId === brandId)
      .map(({ familyId, name }) => ({ CarModelId: familyId, CarModelName: name }));
  },
});
