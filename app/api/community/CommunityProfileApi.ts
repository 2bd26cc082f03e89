/*
 * Builds the v1 profile operations from `CommunityProfileV3Api`: the controller name loses its
 * `V3`, and `/v3/` in paths becomes `/v1/`.
 */
import { copyOperations } from '@/api/client/copyOperations';
import { defineApi } from '@/api/client/defineApi';

import { CommunityProfileV3Api } from './CommunityProfileV3Api';

export class CommunityProfileApi extends defineApi(
  'CommunityProfileApi',
  '/community',
  copyOperations(
    CommunityProfileV3Api.definition.operations,
    ['communityProfileV3Controller', 'communityProfileController'],
    ['/v3/', '/v1/'],
  ),
) {}
