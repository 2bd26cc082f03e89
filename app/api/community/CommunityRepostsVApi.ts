/*
 * Builds the v3 repost operations from the v2 ones in `CommunityRepostsApi`, so here the older
 * version is the source.
 */
import { copyOperations } from '@/api/client/copyOperations';
import { defineApi } from '@/api/client/defineApi';

import { CommunityRepostsApi } from './CommunityRepostsApi';

export class CommunityRepostsVApi extends defineApi(
  'CommunityRepostsVApi',
  '/community',
  copyOperations(
    CommunityRepostsApi.definition.operations,
    ['communityRepostController', 'communityRepostV3Controller'],
    ['/v2/', '/v3/'],
  ),
) {}
