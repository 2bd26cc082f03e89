/*
 * Builds the v2 post operations from those of `CommunityPostsV3Api`, with names and paths changed
 * from v3 to v2.
 */
import { copyOperations } from '@/api/client/copyOperations';
import { defineApi } from '@/api/client/defineApi';

import { CommunityPostsV3Api } from './CommunityPostsV3Api';

export class CommunityPostsV2Api extends defineApi(
  'CommunityPostsV2Api',
  '/community',
  copyOperations(
    CommunityPostsV3Api.definition.operations,
    ['communityPostV3Controller', 'communityPostV2Controller'],
    ['/v3/', '/v2/'],
    ['SetLike', 'RemoveLike'],
  ),
) {}
