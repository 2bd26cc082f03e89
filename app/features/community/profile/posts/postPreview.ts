import type { CommunityPostProfileResponse } from '@/api/community/postRecords';
import { getImageUri } from '@/services/utils/images';

import { isVideo } from '../../media/isVideo';

/** The address of the picture that stands for a post: its first medium, else that of the reposted post. */
export function getPreviewUri({ media, parent }: Pick<CommunityPostProfileResponse, 'media' | 'parent'>) {
  const first = media?.[0] ?? parent?.media?.[0];
  return getImageUri(isVideo(first?.mimetype) ? first?.video?.preview : first);
}
