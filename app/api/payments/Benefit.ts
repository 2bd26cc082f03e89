/**
 * Names the benefit values; the type is `'discount' | 'gift' | 'discount+gift'`.
 */
export const Benefit = { Discount: 'discount', Gift: 'gift', Discountgift: 'discount+gift' } as const;
export type Benefit = (typeof Benefit)[keyof typeof Benefit];
