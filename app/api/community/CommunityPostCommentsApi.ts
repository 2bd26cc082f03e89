/*
 * Derives the "/v1/" comment operations from the table of `CommunityPostCommentsV3Api`, which is
 * read once, when this class is defined.
 */
import { copyOperations } from '@/api/client/copyOperations';
import { defineApi } from '@/api/client/defineApi';

import { CommunityPostCommentsV3Api } from './CommunityPostCommentsV3Api';

export class CommunityPostCommentsApi extends defineApi(
  'CommunityPostCommentsApi',
  '/community',
  copyOperations(
    CommunityPostCommentsV3Api.definition.operations,
    ['communityPostCommentV3Controller', 'communityPostCommentController'],
    ['/v3/', '/v1/'],
  ),
) {}
