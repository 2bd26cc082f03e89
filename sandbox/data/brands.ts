/** The brand name in a sign-in or link request, and its number in the dealer system. */
export const brandCodes = { arvel: 301, lunaro: 302, tavrin: 340 } as const;

export type BrandWord = keyof typeof brandCodes;
export type BrandCode = (typeof brandCodes)[BrandWord];

export function isBrandWord(value: unknown): value is BrandWord {
  return typeof value === 'string' && Object.hasOwn(brandCodes, value);
}

export const brandNames: Record<BrandCode, string> = { 301: 'ARVEL', 302: 'LUNARO', 340: 'TAVRIN' };
