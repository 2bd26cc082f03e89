import { BrandCodesEnum } from '@/services/constants/brands';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import type { ByVin } from './ClientCar';
import { type LSUserCar, useLSUserCarsQuery } from './lsCarQueries';

/** Cars without a brand count only behind the first that has one. Whatever is not Arvel counts as Lunaro. */
export function getSharedBrand(brandCodes: readonly (number | null | undefined)[]): BrandConfigEnum | null {
  const first = brandCodes.findIndex(Boolean);
  const brandCode = brandCodes[first];
  if (!brandCode || brandCodes.slice(first).some((code) => code !== brandCode)) return null;
  return brandCode === BrandCodesEnum.Arvel ? BrandConfigEnum.Arvel : BrandConfigEnum.Lunaro;
}

/** The brand that all of the user's cars share; null when there is none, or none is known yet. */
export function useCarsMainBrandName(options?: QueryOverrides<ByVin<LSUserCar>>): BrandConfigEnum | null {
  const { data: cars = {} } = useLSUserCarsQuery(options);
  return getSharedBrand(Object.values(cars).map(({ BrandId }) => BrandId));
}
