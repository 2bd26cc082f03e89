import { defineApi } from '@/api/client/defineApi';
import { twinOperations } from '@/api/client/twinOperations';

import { CommunityV3Api } from './CommunityV3Api';

export class CommunityApi extends defineApi(
  'CommunityApi',
  '/community',
  twinOperations(
    CommunityV3Api.definition.operations,
    ['communityV3Controller', 'communityController'],
    ['/v3/', '/v1/'],
  ),
) {}
