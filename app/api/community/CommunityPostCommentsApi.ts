import { defineApi } from '@/api/client/defineApi';
import { twinOperations } from '@/api/client/twinOperations';

import { CommunityPostCommentsV3Api } from './CommunityPostCommentsV3Api';

export class CommunityPostCommentsApi extends defineApi(
  'CommunityPostCommentsApi',
  '/community',
  twinOperations(
    CommunityPostCommentsV3Api.definition.operations,
    ['communityPostCommentV3Controller', 'communityPostCommentController'],
    ['/v3/', '/v1/'],
  ),
) {}
