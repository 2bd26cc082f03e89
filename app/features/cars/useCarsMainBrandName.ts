import { BrandCodesEnum } from '@/services/constants/brands';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import type { ByVin } from './ClientCar';
import { type LSUserCar, useLSUserCarsQuery } from './lsCarQueries';

/** Ignores cars without a brand only before the first one with a brand. All codes except Arvel's count as Lunaro. */
export function getSharedBrand(brandCodes: readonly (number | null | undefined)[]): BrandConfigEnum | null {
  const first = brandCodes.findIndex(Boolean);
  const brandCode = brandCodes[first];
  if (!brandCode || brandCodes.slice(first).some((code) => code !== brandCode)) return null;
  return brandCode === BrandCodesEnum.Arvel ? BrandConfigEnum.Arvel : BrandConfigEnum.Lunaro;
}

/** The brand of all the user's cars. Null if they differ, or if it is not known yet. */
export function useCarsMainBrandName(options?: QueryOverrides<ByVin<LSUserCar>>): BrandConfigEnum | null {
  const { data: cars = {} } = useLSUserCarsQuery(options);
  return getSharedBrand(Object.values(cars).map(({ BrandId }) => BrandId));
}
