import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { useLSClientInfoQuery } from '@/features/cars/dealerSystem/queries';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import type { DealerMapPoint } from './points/DealerMapPoint';
import { servesBrand } from './points/externalDealers';

type Brand = BrandConfigEnum | null | undefined;

interface DealerField {
  /** Must be memoized, like a query's data: each new array resets the field. */
  dealers: readonly (DealerMapPoint | ExternalDealerResponse)[] | undefined;
  brand?: Brand;
  /** Has priority over `brand` if it returns one. */
  getBrand?: () => Brand;
  setValue?: (dealer: ExternalDealerResponse) => void;
  reset?: () => void;
}

/** Preselects the personal dealer in a form, unless the route params contain a dealer. */
export function useDefaultPersonalDealer({ dealers, brand, getBrand, setValue, reset }: DealerField) {
  const personalDealerPointId = useLSClientInfoQuery().data?.PersonalDealerPointId;
  const params: { dealerPointId?: unknown } | undefined = useRoute().params;

  /** Clears the field if the personal dealer is not in the list or does not serve the brand. */
  const setDefaultLocationOrNull = (formBrand: Brand) => {
    const dealer = dealers
      ?.map((entry) => ('data' in entry ? entry.data : entry))
      .find(({ code }) => code === String(personalDealerPointId));
    if (dealer && formBrand && servesBrand(dealer, formBrand)) setValue?.(dealer);
    else reset?.();
  };

  const preset = useEffectEvent(() => {
    if (personalDealerPointId && dealers?.length && !params?.dealerPointId)
      setDefaultLocationOrNull(getBrand?.() ?? brand);
  });
  useEffect(() => preset(), [dealers, personalDealerPointId]);

  return { setDefaultLocationOrNull };
}
