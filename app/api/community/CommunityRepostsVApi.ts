import { defineApi } from '@/api/client/defineApi';
import { twinOperations } from '@/api/client/twinOperations';

import { CommunityRepostsApi } from './CommunityRepostsApi';

export class CommunityRepostsVApi extends defineApi(
  'CommunityRepostsVApi',
  '/community',
  twinOperations(
    CommunityRepostsApi.definition.operations,
    ['communityRepostController', 'communityRepostV3Controller'],
    ['/v2/', '/v3/'],
  ),
) {}
