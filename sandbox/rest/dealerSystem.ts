import { type BrandCode, brandCodes, brandNames, isBrandWord } from '../data/brands';

/** The first three characters of a VIN are the manufacturer. */
const vinPrefixes: Record<BrandCode, string> = { 301: 'XAV', 302: 'XLN', 340: 'XTV' };

/** Accepts the brand in any letter case. For unknown names returns the first brand. */
export function readBrand(query: URLSearchParams): BrandCode {
  const word = query.get('brand')?.toLowerCase();
  return brandCodes[isBrandWord(word) ? word : 'arvel'];
}

/** The error text if the dealer system rejects this VIN (in capitals) for the brand, otherwise undefined. */
export function findVinError(vin: string, brandId: BrandCode): string | undefined {
  if (!/^[A-Z\d]{17}$/.test(vin)) return 'VIN должен состоять из 17 латинских букв и цифр';
  if (!vin.startsWith(vinPrefixes[brandId])) return `Автомобиль ${brandNames[brandId]} с таким VIN не найден`;
  return undefined;
}
