/*
 * Repeats the tag operation of `CommunityPostTagsV3Api` for "/v1/", with the same parameters and a
 * method name without "V3".
 */
import { copyOperations } from '@/api/client/copyOperations';
import { defineApi } from '@/api/client/defineApi';

import { CommunityPostTagsV3Api } from './CommunityPostTagsV3Api';

export class CommunityPostTagsApi extends defineApi(
  'CommunityPostTagsApi',
  '/community',
  copyOperations(
    CommunityPostTagsV3Api.definition.operations,
    ['communityPostTagV3Controller', 'communityPostTagController'],
    ['/v3/', '/v1/'],
  ),
) {}
