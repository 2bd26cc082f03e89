/*
 * Offers the operations of `CommunityV3Api` under "/v1/" paths and names without "V3", so edits to
 * copied entries apply here too.
 */
import { copyOperations } from '@/api/client/copyOperations';
import { defineApi } from '@/api/client/defineApi';

import { CommunityV3Api } from './CommunityV3Api';

export class CommunityApi extends defineApi(
  'CommunityApi',
  '/community',
  copyOperations(
    CommunityV3Api.definition.operations,
    ['communityV3Controller', 'communityController'],
    ['/v3/', '/v1/'],
  ),
) {}
