/*
 * Reads names, ids and brands from dealer records and searches lists of them. Codes are converted
 * with `Number` before they are compared, so text that is not a number matches nothing.
 */
import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import type { RouteId } from '@/navigation/routeId';
import { BrandNames } from '@/services/constants/brands';
import { getBrandCodeFromConfig } from '@/services/utils/brands';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import type { DealerMapPoint } from './DealerMapPoint';

type Dealer = ExternalDealerResponse;

export const getDealerName = ({ name, marketingName, englishName }: Dealer): string =>
  name || marketingName || englishName || '';

/** The dealer's id in the dealer system. */
export const getDealerPointId = (dealer: Dealer | undefined): number | undefined =>
  Number(dealer?.code) || undefined;

/**
 * The wanted id is converted too, so "12" and 12 find the same dealer. Null, undefined and 0
 * return undefined without a search.
 */
export const findDealer = (
  dealers: readonly DealerMapPoint[] | undefined,
  pointId: RouteId | null | undefined,
) => (pointId ? dealers?.find(({ data }) => getDealerPointId(data) === Number(pointId))?.data : undefined);

export const hasBrandCode = ({ brands }: Dealer, code: number): boolean =>
  !!brands?.some(({ name }) => Number(name) === code);

export const servesBrand = (dealer: Dealer, brand: BrandConfigEnum): boolean =>
  hasBrandCode(dealer, getBrandCodeFromConfig(brand));

/** The user's brand if the dealer sells it, otherwise the dealer's first brand. */
export function chooseDealerBrand({ brands }: Dealer, userBrandCode?: number): BrandConfigEnum | undefined {
  // Codes without a known name drop out here. With the brands 201 and 302, a user with 301 gets
  // the brand of 302, the first known one.
  const sold = (brands ?? []).flatMap(({ name }) => BrandNames[Number(name)] || []);
  return sold.find((brand) => brand === BrandNames[Number(userBrandCode)]) ?? sold[0];
}

/** Searches the name and the address. Case-insensitive. */
export function searchDealers(dealers: readonly DealerMapPoint[], text: string): DealerMapPoint[] {
  // The two fields are joined without a space, so a match can run from the end of the name into
  // the address. An empty text matches every dealer.
  const wanted = text.toLowerCase();
  return dealers.filter(({ data }) =>
    `${data.name ?? ''}${data.address ?? ''}`.toLowerCase().includes(wanted),
  );
}
