import type { CommunityPostResponse } from '@/api/community/postRecords';

import type { OptionKey } from './OptionsModal';
import { getIsCommunityOfficialAccount } from '../people/getIsCommunityOfficialAccount';

type Post = Pick<CommunityPostResponse, 'isAdvertising' | 'isAttached' | 'parent'> & {
  user: Pick<CommunityPostResponse['user'], 'id' | 'isFollow' | 'role'>;
};

/** Options for this viewer. "trash" deletes the viewer's own post; for other posts it unfollows the author. */
export function choosePostOptions(post: Post, viewer: { isAuth: boolean | null; id?: string }) {
  const isMyPost = post.user.id === viewer.id;
  const isOfficial = getIsCommunityOfficialAccount(post.user.role);

  const getOptions = (): OptionKey[] => {
    if (!viewer.isAuth) return ['share'];
    if (isMyPost) return ['share', 'edit', 'trash'];
    if (post.isAttached || post.isAdvertising || isOfficial) return ['share'];
    return post.user.isFollow ? ['warning', 'share', 'trash'] : ['warning', 'share'];
  };
  return { activeOptions: getOptions(), isMyPost, canPin: isMyPost && isOfficial && !post.parent };
}
