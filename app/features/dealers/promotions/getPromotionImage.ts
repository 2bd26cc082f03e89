import type { LSMarketingAction } from '@/api/garage/dealerRecords';

/** The dealer system sends either an address or the picture itself. */
export function getPromotionImage({ ActionImage: image }: LSMarketingAction): string | undefined {
  if (!image) return undefined;
  return image.startsWith('http') ? image : `data:image/jpg;base64,${image}`;
}
