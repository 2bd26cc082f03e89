import type { StoredPictureResponse } from '@/api/users/StoredPictureResponse';
import { API_URL } from '@/services/config/environment';

/** URL of an uploaded picture in full size. */
export function getStoredPictureUrl(picture: StoredPictureResponse | null | undefined): string | undefined {
  const path = picture?.image?.original;
  return path ? `${API_URL}/images${path}` : undefined;
}
