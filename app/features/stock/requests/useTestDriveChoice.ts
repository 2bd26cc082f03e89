import { useState } from 'react';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { useTestDriveCarsQuery } from '@/features/cars/modelQueries';
import { useCarsMainBrandName } from '@/features/cars/useCarsMainBrandName';
import { useExternalDealerPointsListQuery } from '@/features/dealers/queries';
import { useDefaultPersonalDealer } from '@/features/dealers/useDefaultPersonalDealer';
import { useQueryState } from '@/services/query/useQueryState';
import { getBrandCodeFromConfig } from '@/services/utils/brands';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

const noDealers: never[] = [];

/** The chosen brand, model and dealer of a test drive. A new brand resets the model and the dealer. */
export function useTestDriveChoice() {
  const [brand, setBrand] = useState(useCarsMainBrandName() ?? BrandConfigEnum.Arvel);
  /** Undefined: not changed by the user, so the first model is used. Null: cleared by the user. */
  const [pickedModelId, pickModel] = useState<number | null>();
  const [dealer, setDealer] = useState<ExternalDealerResponse | null | undefined>();

  const modelsQuery = useTestDriveCarsQuery(brand);
  const models = (modelsQuery.data ?? []).flatMap(({ CarModelId: id, CarModelName: name }) =>
    id != null && name ? { id, name } : [],
  );
  const model = pickedModelId === undefined ? models[0] : models.find(({ id }) => id === pickedModelId);

  const dealersQuery = useExternalDealerPointsListQuery({ brand: getBrandCodeFromConfig(brand) });
  const dealers = dealersQuery.data ?? noDealers;
  const { setDefaultLocationOrNull } = useDefaultPersonalDealer({
    dealers,
    brand,
    setValue: setDealer,
    reset: () => setDealer(null),
  });

  const pickBrand = (picked: BrandConfigEnum | null) => {
    if (!picked) return;
    setBrand(picked);
    pickModel(undefined);
    setDefaultLocationOrNull(picked);
  };

  return {
    brand,
    pickBrand,
    models,
    model,
    pickModel,
    dealers,
    dealer,
    setDealer,
    lists: useQueryState(modelsQuery, dealersQuery),
    // Not required if the list is empty.
    lacksModel: models.length > 0 && !model,
    lacksDealer: dealers.length > 0 && !dealer,
  };
}

export type TestDriveChoice = ReturnType<typeof useTestDriveChoice>;
