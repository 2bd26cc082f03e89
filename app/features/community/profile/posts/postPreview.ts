import type { CommunityPostProfileResponse } from '@/api/community/postRecords';
import { getImageUri } from '@/services/utils/images';

import { isVideo } from '../../media/isVideo';

/** The first photo or video of the post, else of the reposted post. */
export function getPreviewUri({ media, parent }: Pick<CommunityPostProfileResponse, 'media' | 'parent'>) {
  const first = media?.[0] ?? parent?.media?.[0];
  return getImageUri(isVideo(first?.mimetype) ? first?.video?.preview : first);
}
