import { defineApi } from '@/api/client/defineApi';
import { twinOperations } from '@/api/client/twinOperations';

import { CommunityProfileV3Api } from './CommunityProfileV3Api';

export class CommunityProfileApi extends defineApi(
  'CommunityProfileApi',
  '/community',
  twinOperations(
    CommunityProfileV3Api.definition.operations,
    ['communityProfileV3Controller', 'communityProfileController'],
    ['/v3/', '/v1/'],
  ),
) {}
