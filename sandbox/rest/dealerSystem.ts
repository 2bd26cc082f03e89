import { type BrandCode, brandCodes, brandNames, isBrandWord } from '../data/brands';

/** The first three characters of a VIN name the maker. */
const vinPrefixes: Record<BrandCode, string> = { 301: 'XAV', 302: 'XLN', 340: 'XTV' };

/** The brand that a request names in either letter case; the first brand for anything else. */
export function readBrand(query: URLSearchParams): BrandCode {
  const word = query.get('brand')?.toLowerCase();
  return brandCodes[isBrandWord(word) ? word : 'arvel'];
}

/** Why the dealer system does not take this VIN, given in capitals, for a car of the brand; else nothing. */
export function judgeVin(vin: string, brandId: BrandCode): string | undefined {
  if (!/^[A-Z\d]{17}$/.test(vin)) return 'VIN должен состоять из 17 латинских букв и цифр';
  if (!vin.startsWith(vinPrefixes[brandId])) return `Автомобиль ${brandNames[brandId]} с таким VIN не найден`;
  return undefined;
}
