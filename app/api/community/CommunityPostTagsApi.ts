import { defineApi } from '@/api/client/defineApi';
import { twinOperations } from '@/api/client/twinOperations';

import { CommunityPostTagsV3Api } from './CommunityPostTagsV3Api';

export class CommunityPostTagsApi extends defineApi(
  'CommunityPostTagsApi',
  '/community',
  twinOperations(
    CommunityPostTagsV3Api.definition.operations,
    ['communityPostTagV3Controller', 'communityPostTagController'],
    ['/v3/', '/v1/'],
  ),
) {}
