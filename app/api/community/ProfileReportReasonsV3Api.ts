/*
 * Builds the v3 request for report reasons from the v1 definition in `ProfileReportReasonsApi`,
 * changing the controller name and the path version.
 */
import { copyOperations } from '@/api/client/copyOperations';
import { defineApi } from '@/api/client/defineApi';

import { ProfileReportReasonsApi } from './ProfileReportReasonsApi';

export class ProfileReportReasonsV3Api extends defineApi(
  'ProfileReportReasonsV3Api',
  '/community',
  copyOperations(
    ProfileReportReasonsApi.definition.operations,
    ['communityProfileReportReasonController', 'communityProfileReportReasonV3Controller'],
    ['/v1/', '/v3/'],
  ),
) {}
