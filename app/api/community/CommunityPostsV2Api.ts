import { defineApi } from '@/api/client/defineApi';
import { twinOperations } from '@/api/client/twinOperations';

import { CommunityPostsV3Api } from './CommunityPostsV3Api';

export class CommunityPostsV2Api extends defineApi(
  'CommunityPostsV2Api',
  '/community',
  twinOperations(
    CommunityPostsV3Api.definition.operations,
    ['communityPostV3Controller', 'communityPostV2Controller'],
    ['/v3/', '/v2/'],
    ['SetLike', 'RemoveLike'],
  ),
) {}
