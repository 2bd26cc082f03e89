import type { LSMarketingAction } from '@/api/garage/dealerRecords';

/** The dealer system sends either a URL or the picture in base64. */
export function getPromotionImage({ ActionImage: image }: LSMarketingAction): string | undefined {
  if (!image) return undefined;
  return image.startsWith('http') ? image : `data:image/jpg;base64,${image}`;
}
