import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { RouteId } from '@/navigation/routeId';
import { BrandNames } from '@/services/constants/brands';
import { getBrandCodeFromConfig } from '@/services/utils/brands';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import type { DealerMapPoint } from './DealerMapPoint';

type Dealer = ExternalDealerResponse;

export const getDealerName = ({ name, marketingName, englishName }: Dealer): string =>
  name || marketingName || englishName || '';

/** The number by which the dealer system knows the dealer. */
export const getDealerPointId = (dealer: Dealer | undefined): number | undefined =>
  Number(dealer?.code) || undefined;

export const findDealer = (
  dealers: readonly DealerMapPoint[] | undefined,
  pointId: RouteId | null | undefined,
) => (pointId ? dealers?.find(({ data }) => getDealerPointId(data) === Number(pointId))?.data : undefined);

export const hasBrandCode = ({ brands }: Dealer, code: number): boolean =>
  !!brands?.some(({ name }) => Number(name) === code);

export const servesBrand = (dealer: Dealer, brand: BrandConfigEnum): boolean =>
  hasBrandCode(dealer, getBrandCodeFromConfig(brand));

/** The user's own brand where the dealer sells it, else the first one that it sells. */
export function chooseDealerBrand({ brands }: Dealer, userBrandCode?: number): BrandConfigEnum | undefined {
  const sold = (brands ?? []).flatMap(({ name }) => BrandNames[Number(name)] || []);
  return sold.find((brand) => brand === BrandNames[Number(userBrandCode)]) ?? sold[0];
}

/** Every character stands for itself, in either case. */
export function searchDealers(dealers: readonly DealerMapPoint[], text: string): DealerMapPoint[] {
  const wanted = text.toLowerCase();
  return dealers.filter(({ data }) =>
    `${data.name ?? ''}${data.address ?? ''}`.toLowerCase().includes(wanted),
  );
}
