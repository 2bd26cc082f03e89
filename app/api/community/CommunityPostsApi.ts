/*
 * Builds the "/v1/" post operations from the table of `CommunityPostsV3Api`. The name prefix and
 * the path must change together to keep both consistent.
 */
import { copyOperations } from '@/api/client/copyOperations';
import { defineApi } from '@/api/client/defineApi';

import { CommunityPostsV3Api } from './CommunityPostsV3Api';

export class CommunityPostsApi extends defineApi(
  'CommunityPostsApi',
  '/community',
  copyOperations(
    CommunityPostsV3Api.definition.operations,
    ['communityPostV3Controller', 'communityPostController'],
    ['/v3/', '/v1/'],
    ['FindManyLikes', 'FindManyProfile', 'FindNewPostsCount', 'UnattachedPost'],
  ),
) {}
