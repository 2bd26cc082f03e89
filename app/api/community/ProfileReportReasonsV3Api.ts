import { defineApi } from '@/api/client/defineApi';
import { twinOperations } from '@/api/client/twinOperations';

import { ProfileReportReasonsApi } from './ProfileReportReasonsApi';

export class ProfileReportReasonsV3Api extends defineApi(
  'ProfileReportReasonsV3Api',
  '/community',
  twinOperations(
    ProfileReportReasonsApi.definition.operations,
    ['communityProfileReportReasonController', 'communityProfileReportReasonV3Controller'],
    ['/v1/', '/v3/'],
  ),
) {}
